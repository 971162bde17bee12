import { enumType } from "@/common/enumType";
import { asRecord } from "@/common/outsideValues";
import type { SignedIn } from "@/common/User";
import type { ScreenToOpen } from "@/navigation/Navigator";
import type { CalendarReminder } from "@/net/records/CalendarReminder";
import { targetByMessageType } from "./targetByMessageType";

const { BIRTHDAY_REMIND, PRINT_ORDER_REMIND, CONSULTING_SERVICE } = enumType.MessageType;

/** Messages of these types open a screen only from the message centre. In the agenda, they are only reminders. */
const onlyReminds: ReadonlySet<number> = new Set([BIRTHDAY_REMIND, PRINT_ORDER_REMIND, CONSULTING_SERVICE]);

/** Returns the screen that an entry of the agenda opens. */
export function reminderTarget(reminder: Partial<CalendarReminder>, context: SignedIn): ScreenToOpen | undefined {
  const { id, reminderType } = reminder;
  if (onlyReminds.has(Number(reminderType))) return undefined;
  return targetByMessageType[Number(reminderType)]?.({ id, params: asRecord(reminder.params) ?? {} }, context);
}

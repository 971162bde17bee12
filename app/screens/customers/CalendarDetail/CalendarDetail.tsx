import { api, convertDate, screenName } from "@/common";
import type { AllOf } from "@/common/AllOf";
import type { CalendarReminder, CalendarReminderForm } from "@/net/records/CalendarReminder";
import type { Id } from "@/net/records/Id";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { HSpaceing, Screen, Setting } from "@/uiKit";
import type { ReminderDraft } from "../CalendarAdd/CalendarAdd";
import styles from "./CalendarDetail.module.css";

export interface CalendarDetailParams {
  id: Id;
  /** Called after the adviser has changed the reminder. */
  onUpdate?: () => void;
}

/** A reminder that the adviser has written. */
export class CalendarDetail extends Screen<CalendarDetailParams> {
  static override readonly screenOptions: ScreenOptions = { title: "日历提醒" };

  readonly #reminder = this.requiredQuery(() => api.getCalendarDetail({ value: this.props.id }));

  readonly #edit = this.oneAtATime(async () => {
    const reminder = await this.loadCurrentData(this.#reminder);
    if (reminder) this.pushModal(screenName.CALENDAR_ADD, { type: "update", data: draftOf(reminder), onUpdate: this.props.onUpdate });
  });

  override renderHeader() {
    return this.headerWith({ rightTitle: this.#reminder.data && "编辑", onPressRight: this.#edit });
  }

  override renderBody() {
    const { data } = this.#reminder;
    if (!data) return null;
    const { form, customerName, reminderTypeName } = draftOf(data);
    const rows = [
      ["提醒类型", reminderTypeName],
      ["客户姓名", customerName || "未实名"],
      ["提醒时间", convertDate(form.reminderDate, "yyyy/mm/dd hhmm") ?? "-"],
    ] as const;
    return (
      <>
        {rows.map(([name, value]) => (
          <Setting key={name} item={{ name, value }} indicator={{ visible: false }} />
        ))}
        {HSpaceing}
        <section className={styles.memo}>
          <h2>内容</h2>
          <p>{form.memo}</p>
        </section>
      </>
    );
  }
}

const draftOf = ({ id, reminderType, customerId = 0, reminderDate, memo = "", ...names }: CalendarReminder): ReminderDraft => ({
  form: { id, reminderType, customerId, reminderDate, memo } satisfies AllOf<CalendarReminderForm>,
  customerName: names.customerName ?? "",
  reminderTypeName: names.reminderTypeStr ?? "",
});

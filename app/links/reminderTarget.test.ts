/*
 * Checks which screens agenda entries open through `reminderTarget`, and which types open nothing
 * there.
 */
import { expect, it } from "vitest";
import { enumType } from "@/common/enumType";
import { screenName } from "@/common/screenName";
import { adviser } from "@tests/support/screens";
import { reminderTarget } from "./reminderTarget";

const { MessageType } = enumType;
const user = { ...adviser, id: 7 };

/**
 * The entry's id 70001 differs from the 3 in `params`, so the expected values show which one a
 * target uses: the calendar and the notice take 70001, the customer takes 3.
 */
const opened = (reminderType: number, params: Record<string, unknown>) =>
  reminderTarget({ id: 70001, reminderType, reminderDate: 0, params }, { user, token: "t" });

it.each([
  [MessageType.OTHERS, { screen: screenName.CALENDAR_DETAIL, props: { id: 70001 } }],
  [MessageType.NOTICE, { props: { source: { uri: expect.stringContaining("value=70001&entId=11&") }, title: "通知" } }],
  [MessageType.INVITE_CUSTOMER, { screen: screenName.INVESTOR_DETAIL, props: { investor: { id: 3 } } }],
])("a reminder of type %i opens %j", (type, target) => {
  expect(opened(type, { id: 3 })).toMatchObject(target);
});

// The first two types have a target in `targetByMessageType`, but `reminderTarget` returns before
// looking it up. The code -1 has no target.
it.each([MessageType.BIRTHDAY_REMIND, MessageType.CONSULTING_SERVICE, -1])("a reminder of type %i opens nothing", (type) => {
  expect(opened(type, { id: 3, source: 1 })).toBeUndefined();
});

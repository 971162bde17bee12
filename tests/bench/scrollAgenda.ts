import type { Page } from "playwright-core";
import type { CalendarReminder } from "@/net/records/CalendarReminder";
import { flick, type MeasuredFrames } from "./scrollList";

const DAY = 24 * 3_600_000;

/** Four reminders a day, so that the calendar above the list changes every few rows. */
const reminders = Array.from({ length: 1000 }, (_, index): CalendarReminder => ({
  id: index + 1,
  reminderType: 1 + (index % 2),
  reminderTypeStr: "日常沟通",
  reminderDate: Date.now() + Math.floor(index / 4) * DAY,
  memo: `提醒 ${index + 1}`,
  canDelete: true,
}));

/** Scrolls quickly through an agenda of 1,000 reminders. */
export async function scrollAgenda(page: Page, address: string): Promise<MeasuredFrames> {
  const answer = { name: "passport.advisor.calendar.myReminder", times: 1, body: { code: 0, msg: "", value: reminders } };
  await fetch(`${address}/sandbox/answer`, { method: "POST", body: JSON.stringify(answer) });
  await page.goto(`${address}/tests/look/index.html?screen=calendar.list`);
  await page.getByText("提醒 1", { exact: true }).waitFor();
  return flick(page);
}

// @vitest-environment node
import { beforeEach, expect, it } from "vitest";
import { Platform } from "../platform/Platform";
import { RequestContext } from "../platform/RequestContext";
import { example, firstId } from "../seed/examples";
import { messagesOf } from "../selectors/agenda";
import { calendar } from "./calendar";

const origins = { appOrigin: "http://localhost:1", pagesOrigin: "http://localhost:2", requested: "http://localhost:1" };
const day = 24 * 3_600_000;

let request: RequestContext;

beforeEach(() => {
  const platform = new Platform();
  const session = platform.sessions.signIn(example.adviser.id);
  request = new RequestContext(platform, origins, { session, sent: {} });
});

const form = (reminderDate: number | string) => ({ reminderType: "1", customerId: example.customer.id, reminderDate, memo: "送合同" });
const hasMessage = () => messagesOf(request.state, example.adviser.id).some(({ memo }) => memo === "送合同");

it("shows the adviser's own reminder as a message once it is due, until it is deleted", () => {
  calendar.addCalendar!(form(Date.now() + day), request);
  expect(hasMessage()).toBe(false);
  const { id } = request.state.reminders.at(-1)!;
  expect(() => calendar.updateCalendar!({ ...form(Date.now() - 2 * day), id }, request)).toThrow("不能早于今天");
  calendar.updateCalendar!({ ...form(Date.now()), id }, request);
  expect(hasMessage()).toBe(true);
  calendar.deleteCalendarTips!({ value: [String(id)] }, request);
  expect(hasMessage()).toBe(false);
});

it("deletes no reminder if one of them isn't the adviser's own", () => {
  const { reminders } = request.state;
  const other = reminders.find(({ adviserId }) => adviserId !== example.adviser.id)!;
  expect(() => calendar.deleteCalendarTips!({ value: [firstId.calendarEntry, other.id] }, request)).toThrow("不是您添加的");
  expect(request.state.reminders).toBe(reminders);
  expect(() => calendar.updateCalendar!({ ...form(Date.now()), id: other.id }, request)).toThrow("不是您添加的");
});

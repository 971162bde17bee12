import dayjs from "dayjs";
import { enumType } from "@/common/enumType";
import type { calendar as calls } from "@/net/calls/calendar";
import type { CalendarReminder, CalendarReminderForm } from "@/net/records/CalendarReminder";
import { dayOf } from "../dates";
import { refuse } from "../platform/Refusal";
import type { RequestContext } from "../platform/RequestContext";
import { nextId } from "../seed/nextId";
import type { Reminder } from "../seed/reminders";
import { type AgendaEntry, agendaOf } from "../selectors/agenda";
import { activityBy } from "./activities/activities";
import { answersFor, type Sent } from "./answersFor";
import { ownCustomer } from "./customers/ownCustomer";
import { refusePastDay } from "./refusePastDay";

const { agendaTypeEnum } = enumType.calendar;
const MAX_CHARACTERS = 200;

export const calendar = answersFor<typeof calls>({
  /** Returns the reminders of `num` days, beginning with the day `value`. */
  getCalendarMyReminder({ value, num }, request) {
    const first = dayjs(value);
    const end = first.add(Number(num), "day").valueOf();
    return remindersOf(request).filter(({ reminderDate }) => reminderDate >= first.valueOf() && reminderDate < end);
  },

  getMyReminder: ({ value }, request) => remindersOf(request).filter(({ reminderDate }) => dayOf(reminderDate) === value),

  getMyReminderDates: (_sent, request) => [...new Set(remindersOf(request).map(({ reminderDate }) => dayOf(reminderDate)))],

  /** Opening the agenda marks the adviser's own reminders as read. */
  readNewCalendars(_sent, { state, adviser }) {
    for (const type of Object.keys(agendaTypeEnum))
      state.readReceipts.push({ adviserId: adviser.id, remindType: Number(type), time: Date.now() });
  },

  addCalendar(form, request) {
    const { state, adviser } = request;
    const fields = formFields(form, request);
    state.reminders.push({ id: nextId(state, "reminders"), adviserId: adviser.id, ...fields });
  },

  updateCalendar(form, request) {
    const reminder = ownReminder(form.id, request);
    Object.assign(reminder, formFields(form, request, reminder));
  },

  getCalendarDetail({ value }, request) {
    const { id } = ownReminder(value, request);
    return remindersOf(request).find((reminder) => reminder.id === id);
  },

  /** Deletes all of the reminders or none. */
  deleteCalendarTips({ value = [] }, request) {
    const chosen = new Set([value].flat().map((id) => ownReminder(id, request)));
    request.state.reminders = request.state.reminders.filter((reminder) => !chosen.has(reminder));
  },

  /** Adding the same activity again changes nothing. */
  addMarketingActivity({ value }, { state, adviser }) {
    const { no, isWithdrawn } = activityBy(state, value);
    if (isWithdrawn) refuse("活动已取消");
    const isNoted = state.notedActivities.some(({ adviserId, activityNo }) => adviserId === adviser.id && activityNo === no);
    if (!isNoted) state.notedActivities.push({ adviserId: adviser.id, activityNo: no });
  },
});

function remindersOf({ state, adviser }: RequestContext): CalendarReminder[] {
  const customers = new Map(state.customers.map(({ id, name }) => [id, name]));
  return agendaOf(state, adviser.id).map(({ id, type, memo, time, params, customerId, isOwn }: AgendaEntry) => ({
    id,
    reminderType: type,
    reminderTypeStr: enumType.messageTypeNames[type],
    customerId,
    customerName: customers.get(customerId ?? 0),
    reminderDate: time,
    memo,
    canDelete: isOwn,
    params,
  }));
}

function ownReminder(id: unknown, { state, adviser }: RequestContext): Reminder {
  const own = state.reminders.find((reminder) => reminder.adviserId === adviser.id && reminder.id === Number(id));
  return own ?? refuse("提醒不存在，或不是您添加的");
}

/** Checks a reminder's form and returns the fields to store. `changed` is the reminder that the form changes. */
function formFields(form: Sent<CalendarReminderForm>, { state, adviser }: RequestContext, changed?: Reminder) {
  const { reminderType, customerId, reminderDate, memo = "" } = form;
  const type = Number(reminderType);
  // The form sends a new date as text, and an unchanged one as a timestamp.
  const time = dayjs(/^\d+$/.test(String(reminderDate)) ? Number(reminderDate) : reminderDate).valueOf();
  if (!agendaTypeEnum[type]) refuse("请选择提醒类型");
  if (!reminderDate || Number.isNaN(time)) refuse("请选择提醒时间");
  refusePastDay("提醒时间", time, changed?.time);
  if (!memo.trim()) refuse("请输入提醒内容");
  if (memo.length > MAX_CHARACTERS) refuse(`提醒内容不能超过${MAX_CHARACTERS}字`);
  return { type, time, memo, customerId: ownCustomer(state, adviser.id, customerId).id };
}

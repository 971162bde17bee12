import type { messages as calls } from "@/net/calls/messages";
import { dateTimeText, monthDayText } from "../dates";
import { type AgendaEntry, messagesOf, unreadIn } from "../selectors/agenda";
import { answersFor } from "./answersFor";

export const messages = answersFor<typeof calls>({
  getMessageSetting: (_sent, { adviser }) => adviser.noticeSetting,

  saveMessageSetting({ value }, { adviser }) {
    for (const [key, setting] of Object.entries(value ?? {})) adviser.noticeSetting[key] = Number(setting);
  },

  listLatestMessage: (_sent, request) => request.rowsPage(messagesOf(request.state, request.adviser.id).map(row)),

  getMessageList(_sent, { state, adviser }) {
    const all = messagesOf(state, adviser.id);
    const unread = (entries: AgendaEntry[]) => unreadIn(state, adviser.id, entries);
    const categories = [...new Set(all.map(({ type }) => type))].map((category) => all.filter(({ type }) => type === category));
    return { list: categories.map((entries) => ({ ...row(entries[0]!), count: unread(entries) })), count: unread(all) };
  },

  /** Opening a category marks it as read. */
  getMessageDetailList({ reminderType }, request) {
    const { state, adviser } = request;
    const remindType = Number(reminderType);
    state.readReceipts.push({ adviserId: adviser.id, remindType, time: Date.now() });
    const entries = messagesOf(state, adviser.id).filter(({ type }) => type === remindType);
    return request.rowsPage(
      entries.map((entry) => ({
        ...row(entry),
        params: { ...entry.params, wechatPic: entry.picture && request.picture(entry.picture) },
      })),
    );
  },
});

function row({ memo, type, time }: AgendaEntry) {
  return { memo, remindType: type, remindDate: dateTimeText(time), remindDateStr: monthDayText(time) };
}

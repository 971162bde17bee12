import type { messages as calls } from "@/net/calls/messages";
import type { AnswerRequest } from "../platform/AnswerRequest";
import type { Message } from "../seed/messages";
import { answersFor } from "./answersFor";
import { dateTimeText, monthDayText } from "./dateText";

export const messages = answersFor<typeof calls>({
  getMessageSetting: (_sent, { adviser }) => adviser.noticeSetting,

  saveMessageSetting({ value }, { adviser }) {
    for (const [key, setting] of Object.entries(value ?? {})) adviser.noticeSetting[key] = Number(setting);
  },

  listLatestMessage: (_sent, request) => request.rows(messagesOf(request).map(row)),

  getMessageList(_sent, request) {
    const all = messagesOf(request);
    const types = [...new Set(all.map(({ remindType }) => remindType))];
    const categories = types.map((type) => all.filter(({ remindType }) => remindType === type));
    return { list: categories.map((entries) => ({ ...row(entries[0]!), count: unread(entries) })), count: unread(all) };
  },

  /** Whoever opens a category has read it. */
  getMessageDetailList({ reminderType }, request) {
    const entries = messagesOf(request).filter(({ remindType }) => remindType === Number(reminderType));
    for (const entry of entries) entry.read = true;
    return request.rows(
      entries.map((entry) => ({
        ...row(entry),
        params: { ...entry.params, wechatPic: entry.picture && request.picture(entry.picture) },
      })),
    );
  },
});

/** Newest first. */
function messagesOf({ state, adviser }: AnswerRequest): Message[] {
  return state.messages.filter(({ adviserId }) => adviserId === adviser.id).toSorted((a, b) => b.time - a.time);
}

function unread(entries: Message[]): number {
  return entries.filter(({ read }) => !read).length;
}

function row({ memo, remindType, time }: Message) {
  return { memo, remindType, remindDate: dateTimeText(time), remindDateStr: monthDayText(time) };
}

import { enumType } from "@/common/enumType";
import type { Platform } from "../platform/Platform";
import type { Message } from "../seed/messages";
import { nextId } from "../seed/nextId";

const { MessageType, pushType } = enumType;

/** By the message's `remindType`: the setting with which advisers switch off its pushes, and the `noticeType` of these. */
const pushes: Readonly<Record<number, { setting: string; noticeType: number } | undefined>> = {
  [MessageType.COOPERATE_REMIND]: { setting: "cooperateRemind", noticeType: pushType.COOPERATE_REMIND },
  [MessageType.INVITE_CUSTOMER]: { setting: "cutomerChange", noticeType: pushType.INVITE_CUSTOMER },
};

/** Adds a message to the adviser's message center, and sends it to their phone unless they have switched that off. */
export function remindAdviser({ state, sessions }: Platform, message: Omit<Message, "id">): void {
  state.messages.push({ id: nextId(state, "messages"), ...message });
  const { adviserId, remindType, memo: content, params } = message;
  const push = pushes[remindType];
  const adviser = state.advisers.find(({ id }) => id === adviserId);
  if (push && adviser?.noticeSetting[push.setting]) {
    sessions.notify(adviserId, { extra: { noticeType: push.noticeType, content, ...params } });
  }
}

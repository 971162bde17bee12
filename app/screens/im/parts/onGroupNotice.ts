import { ImModule } from "@/native/chat/ImModule";
import type { ImNativeMessage } from "@/native/chat/ImNativeMessage";
import { isNotice } from "./isNotice";

/** Calls back when the platform says something in a group: somebody came, left or renamed it. Answers how to stop. */
export const onGroupNotice = (groupId: string, listener: () => void): (() => void) =>
  ImModule.on("Message", (json) => {
    const messages = JSON.parse(json) as ImNativeMessage[];
    if (messages.some(({ conversationId, tMsgId }) => conversationId === groupId && isNotice(tMsgId))) listener();
  });

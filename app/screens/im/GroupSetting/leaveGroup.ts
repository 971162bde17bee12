import { api, GlobalNotification } from "@/common";
import { ImModule } from "@/native/chat/ImModule";
import { withFallbackMessage } from "@/net/withMessage";
import { NOT_A_MEMBER } from "../parts/NOT_A_MEMBER";

/**
 * Once the platform has let the adviser go, the group leaves the conversations, also when the phone can't delete its
 * messages. When the first reply got lost, a second try finds the adviser out already.
 */
export async function leaveGroup(sent: { groupId: string; userId: number }) {
  const reply = await withFallbackMessage(api.chatgroupDelete, "退出群聊失败")(sent);
  const hasLeft = reply.success || reply.code === NOT_A_MEMBER;
  if (hasLeft) {
    const { groupId: conversationId } = sent;
    await ImModule.deleteConversationType({ type: ImModule.TIM_GROUP, conversationId, isDeleteMsg: true }).catch(console.warn);
    GlobalNotification.updateImQuitGroupListeners(conversationId);
  }
  return { ...reply, success: hasLeft };
}

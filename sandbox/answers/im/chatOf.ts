import { chatWith } from "../../changes/chats";
import { groupWith, personByAccount, singleChat } from "../../figures/chats";
import { refuse } from "../../platform/Refusal";
import type { RequestContext } from "../../platform/RequestContext";
import { accountOf } from "../../seed/accountOf";
import type { Chat } from "../../seed/Chat";

/** Makes the caller leave the conversation. */
const NOT_A_MEMBER = 410045;

/** The conversation that a call is about. Whoever isn't in it is refused. */
export function chatOf({ state, adviser }: RequestContext, { toIdentifier, groupId }: { toIdentifier?: unknown; groupId?: unknown }): Chat {
  const account = accountOf(adviser);
  if (groupId) return groupWith(state, account, groupId) ?? refuse("群聊已解散，或您已不在群聊中", NOT_A_MEMBER);
  const partner = personByAccount(state, String(toIdentifier));
  if (!partner || partner.account === account) return refuse("对方账号不存在，无法聊天", NOT_A_MEMBER);
  // Advisers may write to each other and to experts. A chat with a visitor is opened on the visitor's page.
  if (partner.employeeId) return chatWith(state, account, partner.account);
  return singleChat(state, account, partner.account) ?? refuse("您与对方还没有建立会话", NOT_A_MEMBER);
}

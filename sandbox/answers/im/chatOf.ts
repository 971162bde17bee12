import { chatWith } from "../../changes/chats";
import { refuse } from "../../platform/Refusal";
import type { RequestContext } from "../../platform/RequestContext";
import { accountOf } from "../../seed/accountOf";
import type { Chat } from "../../seed/Chat";
import { groupWith, personByAccount, singleChat } from "../../selectors/chats";

/** The app closes the conversation when it receives this code. */
const NOT_A_MEMBER = 410045;

/** Finds the conversation of a call. Refuses the request if the adviser isn't in it. */
export function chatOf({ state, adviser }: RequestContext, { toIdentifier, groupId }: { toIdentifier?: unknown; groupId?: unknown }): Chat {
  const account = accountOf(adviser);
  if (groupId) return groupWith(state, account, groupId) ?? refuse("群聊已解散，或您已不在群聊中", NOT_A_MEMBER);
  const partner = personByAccount(state, String(toIdentifier));
  if (!partner || partner.account === account) return refuse("对方账号不存在，无法聊天", NOT_A_MEMBER);
  // Creates a missing chat with an adviser or expert. Only the visitor's page can create a chat with a visitor.
  if (partner.employeeId) return chatWith(state, account, partner.account);
  return singleChat(state, account, partner.account) ?? refuse("您与对方还没有建立会话", NOT_A_MEMBER);
}

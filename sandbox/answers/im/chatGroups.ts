import { asArray } from "@/common/asArray";
import type { im as calls } from "@/net/calls/im";
import { sendNotice } from "../../changes/chats";
import { refuse } from "../../platform/Refusal";
import type { RequestContext } from "../../platform/RequestContext";
import { accountOf } from "../../seed/accountOf";
import type { Chat } from "../../seed/Chat";
import { firstId } from "../../seed/examples";
import { lastLineId, personByAccount } from "../../selectors/chats";
import { answersFor, type Sent } from "../answersFor";
import { chatOf } from "./chatOf";
import { checkCaller } from "./checkCaller";

/** Same limit as in the app. */
const MAX_NAME_LENGTH = 10;

type SentGroup = Sent<{ groupId: string; userId: number }>;
type Invited = Sent<{ userId: number; entId: number }[]>;

export const chatGroups = answersFor<typeof calls>({
  addChatGroup({ identifier, user, userId }, request) {
    checkCaller(request, userId);
    const { state, adviser } = request;
    const chat = chatOf(request, { toIdentifier: identifier });
    const invited = accountsOf(user, request);
    const number = firstId.chatGroup + state.chats.filter(({ group }) => group).length;
    const name = `${adviser.name}的群聊`;
    const group: Chat = { id: `group${number}`, members: [accountOf(adviser)], group: { name }, lines: [], lastReadIds: {} };
    state.chats.push(group);
    addMembers(group, [...chat.members, ...invited], request);
    return { groupId: group.id, name };
  },

  inviteChatGroup({ user, ...sent }, request) {
    addMembers(groupOf(sent, request), accountsOf(user, request), request);
  },

  chatgroupInfo(sent, request) {
    const { id: groupId, group, members } = groupOf(sent, request);
    return { groupId, name: group!.name, ownerAccount: members[0] };
  },

  chatgroupMember: (sent, request) =>
    groupOf(sent, request).members.map((identifier) => {
      const { name: nick, picture } = personByAccount(request.state, identifier)!;
      return { id: identifier, identifier, nick, image: request.picture(picture) };
    }),

  updateChatGroup({ name, ...sent }, request) {
    const chat = groupOf(sent, request);
    if (chat.members[0] !== accountOf(request.adviser)) refuse("只有群主可以修改群名称");
    if (typeof name !== "string" || !name.trim()) return refuse("群名称不能为空");
    if (name.length > MAX_NAME_LENGTH) refuse(`群名称不能超过${MAX_NAME_LENGTH}字`);
    chat.group = { name };
    sendNotice(request.platform, chat, `${request.adviser.name}将群名称修改为“${name}”`);
  },

  chatgroupDelete(sent, request) {
    const chat = groupOf(sent, request);
    // The notice is sent before the member is removed, so that it also reaches the member's own phone. The phone then reloads the
    // groups.
    sendNotice(request.platform, chat, `${request.adviser.name}退出了群聊`);
    chat.members = chat.members.filter((member) => member !== accountOf(request.adviser));
  },
});

/** Finds the group of a call. Refuses the request if the adviser isn't a member. */
function groupOf({ groupId, userId }: SentGroup, request: RequestContext): Chat {
  checkCaller(request, userId);
  return chatOf(request, { groupId });
}

const accountsOf = (invited: Invited | undefined, { state }: RequestContext): string[] =>
  asArray(invited).map(({ userId }) => {
    const adviser = state.advisers.find(({ id }) => id === Number(userId));
    if (adviser) return accountOf(adviser);
    return state.experts.find(({ employeeId }) => employeeId === Number(userId))?.account ?? refuse("所选专家不存在");
  });

/** Adds accounts to a group, each only once. Newcomers begin without unread messages. */
function addMembers(chat: Chat, accounts: string[], { platform, adviser }: RequestContext): void {
  const newcomers = [...new Set(accounts)].filter((account) => !chat.members.includes(account));
  if (newcomers.length === 0) return;
  for (const account of newcomers) chat.lastReadIds[account] = lastLineId(platform.state);
  chat.members.push(...newcomers);
  const names = newcomers.map((account) => personByAccount(platform.state, account)?.name);
  sendNotice(platform, chat, `${adviser.name}邀请${names.join("、")}加入了群聊`);
}

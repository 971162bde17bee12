import type { State } from "../seed";
import { accountOf } from "../seed/accountOf";
import type { Chat } from "../seed/Chat";

/** Whoever stands behind an account. */
export interface ChatPerson {
  account: string;
  name: string;
  /** A path of the sandbox's own, or empty. */
  picture: string;
  adviserId?: number;
  /** Of advisers and experts: by these the groups know them. */
  employeeId?: number;
  entId?: number;
}

export function personBehind({ advisers, visitors, experts, enterprises }: State, account: string): ChatPerson | undefined {
  const entId = enterprises[0]!.id;
  const adviser = advisers.find((one) => accountOf(one) === account);
  if (adviser) return { account, name: adviser.name, picture: adviser.picture, adviserId: adviser.id, employeeId: adviser.id, entId };
  const visitor = visitors.find(({ chatAccount }) => chatAccount === account);
  if (visitor) return { account, name: visitor.nickName, picture: visitor.picture };
  const expert = experts.find((one) => one.account === account);
  return expert && { account, name: expert.name, picture: expert.picture, employeeId: expert.employeeId, entId };
}

export const singleChat = ({ chats }: State, one: string, other: string): Chat | undefined =>
  chats.find(({ group, members }) => !group && members.includes(one) && members.includes(other));

/** The group of that id, for its members alone. */
export const groupWith = ({ chats }: State, account: string, groupId: unknown): Chat | undefined =>
  chats.find(({ id, group, members }) => group && id === groupId && members.includes(account));

/** What others have written since the account's last reading. */
export const unreadOf = ({ lines, readings }: Chat, account: string): number =>
  lines.filter(({ id, from }) => from && from !== account && id > (readings[account] ?? 0)).length;

/** Of the newest line in any chat. */
export const lastLineId = ({ chats }: State): number => Math.max(...chats.map(({ lines }) => lines.at(-1)?.id ?? 0));

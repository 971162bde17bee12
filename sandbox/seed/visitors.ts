import { example, firstId } from "./examples";
import { personName } from "./names";
import { pictureOf } from "./pictureOf";
import { seededRandom } from "./random";

/** A person who has opened a share. In the app's calls, `id` is named `wechatId`, `wechatInfoId` or, for clues, `investorId`. */
export interface Visitor {
  id: number;
  unionid: string;
  nickName: string;
  /** A path on the sandbox. Empty if the visitor has no picture. */
  picture: string;
  sex?: string;
  location?: string;
  /** The visitor's account in the chats, if there is one. */
  chatAccount?: string;
}

const nickNames = [
  example.visitor.nickName,
  "小确幸",
  example.visitorWithoutChat.nickName,
  "岁月静好🌸",
  "Leo",
  "平安是福",
  "一个很长很长的微信昵称用来看看会不会换行",
  "米粒妈妈",
];
const locations = ["上海 浦东新区", "浙江 杭州", "江苏 苏州", "北京 朝阳", undefined];

const chatAccountOf = (id: number) => (id === example.visitorWithoutChat.wechatId ? undefined : `wx${id}`);

/** Returns a visitor who has opened a share for the first time. */
export function newVisitor(id: number): Visitor {
  const nickName = personName(id);
  return { id, unionid: `union${id}`, chatAccount: chatAccountOf(id), nickName, picture: pictureOf("avatar", nickName) };
}

/** Four pages of visitors. */
const COUNT = 72;

export function seedVisitors(): Visitor[] {
  const random = seededRandom("visitors");
  return Array.from({ length: COUNT }, (_, index) => {
    const id = firstId.visitor + index;
    const nickName = nickNames[index] ?? personName(index + 200);
    return {
      id,
      unionid: `union${id}`,
      chatAccount: chatAccountOf(id),
      nickName,
      picture: random.chance(0.85) ? pictureOf("avatar", nickName) : "",
      sex: random.pick(["男", "女", undefined]),
      location: random.pick(locations),
    };
  });
}

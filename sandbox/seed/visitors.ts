import { example, firstId } from "./examples";
import { isWomansName, personName } from "./names";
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
  /** The key that the visitor's browser keeps. Missing for the sample visitors. */
  browser?: string;
}

/** The nicknames of the first visitors. All others use their own name. */
const nickNames: readonly (readonly [nickName: string, sex: "男" | "女"])[] = [
  [example.visitor.nickName, "男"],
  ["小确幸", "女"],
  [example.visitorWithoutChat.nickName, "男"],
  ["岁月静好🌸", "女"],
  ["Leo", "男"],
  ["平安是福", "女"],
  ["阳光总在风雨后，珍惜每一天的幸福一家人", "女"],
  ["米粒妈妈", "女"],
  ["静水流深", "男"],
  ["向日葵", "女"],
  ["豆豆爸爸", "男"],
  ["茶香小院", "女"],
  ["老周", "男"],
  ["晴天", "女"],
  ["Amy", "女"],
  ["大鹏", "男"],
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
    const ownName = personName(index + 200);
    const [nickName, sex] = nickNames[index] ?? [ownName, isWomansName(ownName) ? "女" : "男"];
    return {
      id,
      unionid: `union${id}`,
      chatAccount: chatAccountOf(id),
      nickName,
      picture: random.chance(0.85) ? pictureOf("avatar", nickName) : "",
      sex: random.chance(0.7) ? sex : undefined,
      location: random.pick(locations),
    };
  });
}

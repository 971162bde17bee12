import { asNumber } from "@/common/outsideValues";
import type { im as calls } from "@/net/calls/im";
import type { ChatMessage } from "@/net/records/ChatMessage";
import { chatWith, sendLines } from "../../changes/chats";
import { refuse } from "../../platform/Refusal";
import type { RequestContext } from "../../platform/RequestContext";
import { accountOf } from "../../seed/accountOf";
import type { ChatLine } from "../../seed/Chat";
import { personByAccount, randomOfLine, storedText, textFor } from "../../selectors/chats";
import { answersFor } from "../answersFor";
import { ownVisitor } from "../visitors/ownVisitor";
import { chatOf } from "./chatOf";
import { checkCaller } from "./checkCaller";

const PAGE_SIZE = 20;

export const chats = answersFor<typeof calls>({
  /** Returns the lines before the one with this `id`, or the latest lines if there is no `id`. The page number is ignored. */
  getConversationDetail({ fromUserId, id, ...partner }, request) {
    checkCaller(request, fromUserId);
    const { lines } = chatOf(request, partner);
    const before = id ? asNumber(id) : Infinity;
    if (before === undefined) return refuse("消息编号有误");
    return lines
      .filter((line) => line.id < before && !line.isWithdrawn)
      .slice(-PAGE_SIZE)
      .map((line) => messageOf(line, request));
  },

  sendMessage({ fromIdentifier, msgText, ...partner }, request) {
    const from = accountOf(request.adviser);
    if (fromIdentifier !== from) refuse("只能以自己的身份发送消息");
    if (typeof msgText !== "string" || !msgText.trim()) return refuse("请输入消息内容");
    const text = storedText(msgText, request.origins.pagesOrigin);
    return { random: randomOfLine(sendLines(request.platform, chatOf(request, partner), { from, text })) };
  },

  clueDetailImAddChat({ userId, wechatId }, request) {
    checkCaller(request, userId);
    const { nickName: nick, chatAccount: identifier } = ownVisitor(request, wechatId).visitor;
    if (!identifier) return {};
    chatWith(request.state, accountOf(request.adviser), identifier);
    return { toUserVo: { nick, identifier } };
  },
});

function messageOf(line: ChatLine, request: RequestContext): ChatMessage {
  const { id, from, time, picture } = line;
  const writer = from ? personByAccount(request.state, from) : undefined;
  return {
    id: String(id),
    systemNotify: from ? "normal" : "system",
    msgText: picture ? "" : textFor(line, request.origins.pagesOrigin),
    createTime: time,
    fromUserId: writer?.adviserId,
    fromNick: writer?.name,
    fromImage: writer && request.picture(writer.picture),
    random: randomOfLine(line),
    ...(picture && { msgType: "image", mediaPath: request.picture(picture) }),
  };
}

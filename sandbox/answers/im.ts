import type { im as calls } from "@/net/calls/im";
import { answersFor } from "./answersFor";
import { ownVisitor } from "./ownVisitor";

export const im = answersFor<typeof calls>({
  getImConfig: () => ({ enableIm: true }),
  getImUserInfo: (_sent, { adviser: { id } }) => ({ identifier: `im${id}`, userSig: `signature of im${id}`, sdkAppid: "1400000001" }),

  clueDetailImAddChat({ wechatId }, request) {
    const { nickName: nick, chatAccount: identifier } = ownVisitor(request, wechatId).visitor;
    return identifier ? { toUserVo: { nick, identifier } } : {};
  },
});

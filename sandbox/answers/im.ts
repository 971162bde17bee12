import type { im as calls } from "@/net/calls/im";
import { refuse } from "../platform/Refusal";
import { answersFor } from "./answersFor";

export const im = answersFor<typeof calls>({
  getImConfig: () => ({ enableIm: true }),
  getImUserInfo: (_sent, { adviser: { id } }) => ({ identifier: `im${id}`, userSig: `signature of im${id}`, sdkAppid: "1400000001" }),

  clueDetailImAddChat({ wechatId }, { state }) {
    const { nickName: nick, chatAccount: identifier } = state.visitors.find(({ id }) => id === Number(wechatId)) ?? refuse("访客不存在");
    return identifier ? { toUserVo: { nick, identifier } } : {};
  },
});

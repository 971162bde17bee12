import type { im as calls } from "@/net/calls/im";
import { refuse } from "../../platform/Refusal";
import { BareReply } from "../../platform/replyForms";
import { accountOf } from "../../seed/accountOf";
import { answersFor } from "../answersFor";
import { checkCaller } from "./checkCaller";

export const im = answersFor<typeof calls>({
  getImConfig: () => ({ enableIm: true }),
  getImUserInfo: (_sent, { adviser }) => {
    const identifier = accountOf(adviser);
    return { identifier, userSig: `signature of ${identifier}`, sdkAppid: "1400000001" };
  },

  getWechat({ userId }, request) {
    checkCaller(request, userId);
    return { wechat: request.adviser.wechat ?? refuse("您还没有设置微信号", 410026) };
  },

  setWechat({ userId, wechat = "" }, request) {
    checkCaller(request, userId);
    if (!wechat.trim() || wechat.length > 100) refuse("请填写微信号，最多100个字");
    request.adviser.wechat = wechat;
  },

  /** The app shows the `msg`, and closes the form only if the reply contains a `value`. */
  report({ content = "" }) {
    if (content.trim().length < 5) refuse("反馈内容不可小于5个字符");
    return new BareReply({ code: 0, msg: "举报已提交，我们会尽快处理", value: true });
  },
});

/*
 * Shows the button in both letter sizes. The picture's code is empty, so a press brings up a
 * message and sends nothing.
 */
import { enumType } from "@/common/enumType";
import { CaptchaButton } from "./CaptchaButton";

const row = { display: "flex", justifyContent: "space-between", alignItems: "center", padding: "12px 14px", background: "#fff" };
const code = { mobile: "13800136627", type: enumType.sendCodeType.SMSCODE_LOGIN, captCha: "" };

export default {
  短信验证码: (
    <div style={row}>
      <CaptchaButton {...code} />
      <CaptchaButton {...code} hasBlock />
    </div>
  ),
};

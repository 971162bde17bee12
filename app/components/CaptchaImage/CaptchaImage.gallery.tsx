/*
 * Shows the captcha at the right edge of a white row.
 */
import { CaptchaImage } from "./CaptchaImage";

export default {
  图文验证码: (
    <div style={{ display: "flex", justifyContent: "flex-end", padding: 12, background: "#fff" }}>
      <CaptchaImage />
    </div>
  ),
};

/*
 * Shows the button enabled, disabled, light and in the warning colour. The full-width samples do
 * without the padded wrapper.
 */
import { Button } from "./Button";

const spaced = { padding: "12px 0" };

export default {
  主要: (
    <div style={spaced}>
      <Button>提交预约</Button>
    </div>
  ),
  未填完: (
    <div style={spaced}>
      <Button enable={false}>提交预约</Button>
    </div>
  ),
  "浅色，横贯全屏": (
    <Button theme="light" full>
      重新发送
    </Button>
  ),
  警示: (
    <Button theme="light" full danger>
      退出登录
    </Button>
  ),
};

/*
 * Shows a group with all three positions filled, the last label in the danger colour.
 */
import { ButtonGroup } from "./ButtonGroup";

const white = { background: "#fff" };

export default {
  三个按钮: (
    <ButtonGroup
      style={white}
      data={{
        left: { name: "联系客户" },
        middle: { name: "修改预约" },
        right: { name: "取消预约", nameStyle: { color: "var(--color-danger)" } },
      }}
    />
  ),
};

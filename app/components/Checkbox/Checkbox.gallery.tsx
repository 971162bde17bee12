/*
 * Two examples of the checkbox: pressable rows that start checked or empty and keep their layout
 * through `style`, and a read-only one.
 */
import { Checkbox } from "./Checkbox";

const row = { gap: 10, width: "100%", padding: "12px 14px", background: "#fff" };

export default {
  待办提醒: (
    <>
      <Checkbox checked style={row}>
        回访周雅琴：稳盈180天 3号到期
      </Checkbox>
      <Checkbox style={row}>给陈立群寄送合同</Checkbox>
    </>
  ),
  只显示: (
    <Checkbox checked canTouchable={false} style={row}>
      已阅读并同意风险揭示书
    </Checkbox>
  ),
};

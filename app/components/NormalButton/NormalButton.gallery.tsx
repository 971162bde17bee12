/*
 * Shows the two wide buttons sharing a bar of fixed height, and two small ones, the second
 * disabled, in a row as high as its content.
 */
import { NormalButton } from "./NormalButton";

const bar = { display: "flex", gap: 12, height: 60, padding: 10, background: "#fff" };
const row = { ...bar, height: "auto" };

export default {
  底部操作栏: (
    <div style={bar}>
      <NormalButton clazz="btn-outline-primary">保存草稿</NormalButton>
      <NormalButton clazz="btn-primary">分享给客户</NormalButton>
    </div>
  ),
  小按钮: (
    <div style={row}>
      <NormalButton>去跟进</NormalButton>
      <NormalButton disable>已跟进</NormalButton>
    </div>
  ),
};

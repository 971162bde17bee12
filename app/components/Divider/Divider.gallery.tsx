import { Divider } from "./Divider";
import { HMiniSpaceing, HSpaceing } from "./spacers";

const row = (text: string) => <div style={{ padding: 14, background: "#fff" }}>{text}</div>;

export default {
  两行之间的细线: (
    <div style={{ background: "#fff" }}>
      {row("姓名")}
      <Divider marginLeft={14} />
      {row("手机号")}
    </div>
  ),
  "两块之间的空白，大的和小的": (
    <>
      {row("基本信息")}
      {HSpaceing}
      {row("投资信息")}
      {HMiniSpaceing}
      {row("备注")}
    </>
  ),
};

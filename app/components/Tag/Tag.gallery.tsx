import { Tag } from "./Tag";

const row = { display: "flex", gap: 8, padding: 12, background: "#fff" };
const red = { color: "var(--color-danger)" };

export default {
  客户标签: (
    <div style={row}>
      <Tag name="稳健型" />
      <Tag name="已实名" />
      <Tag name="生日将至" style={{ borderColor: "var(--color-danger)" }} textStyle={red} />
    </div>
  ),
};

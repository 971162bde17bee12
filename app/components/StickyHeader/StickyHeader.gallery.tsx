import { image } from "@/common/image";
import { StickyHeader } from "./StickyHeader";

const members = ["林晓", "周予安", "陈思远", "赵清和", "孙一诺", "吴景行", "郑书瑶", "冯知远"];
const row = { display: "flex", alignItems: "center", justifyContent: "space-between", padding: 14, background: "#fff", borderBottom: "1px solid var(--color-divider)" };

const panel = (scrolled: number) => (
  <div style={{ height: 320, overflow: "auto" }} ref={(element) => element?.scrollTo({ top: scrolled })}>
    <div style={{ padding: 24, background: "var(--color-primary)", color: "#fff", textAlign: "center" }}>
      本月签约
      <div style={{ marginTop: 4, fontSize: 28 }}>1,260万元</div>
    </div>
    <StickyHeader>
      <div style={{ ...row, fontWeight: "bold" }}>
        团队成员信息
        <img src={image.team.search} alt="" />
      </div>
    </StickyHeader>
    {members.map((name) => (
      <div key={name} style={row}>
        {name}
      </div>
    ))}
  </div>
);

export default { 滚动之前: panel(0), 滚动之后: panel(170) };

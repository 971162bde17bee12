/*
 * An example of a bar that stays at the top while the list below it scrolls. The fixed height
 * makes the outer box the scroll area. The bar and the names are children of that same box, so the
 * bar can stick for the whole length of the list.
 */
import { style } from "@/common/style";
import { theme } from "@/common/theme";
import { StickyHeader } from "./StickyHeader";

/**
 * The names reuse this style and spread `fieldName` over it, so its properties win there.
 */
const bar = { ...style.flexHBetween, ...style.borderBottom, ...style.title, padding: "12px 14px", background: theme.color.sub };

export default {
  向上滚动后停在顶部: (
    <div style={{ height: 420, overflow: "auto" }}>
      <div style={{ ...style.flexVCenter, height: 150, background: theme.color.tintBackground }}>
        <span style={style.hint}>本月签约金额</span>
        <span style={{ fontSize: 24, marginTop: 8 }}>1,280 万元</span>
      </div>
      <StickyHeader>
        <div style={bar}>
          团队成员
          <span style={style.hint}>筛选</span>
        </div>
      </StickyHeader>
      {["陈思远", "林若曦", "赵明哲", "黄雅琴", "周子墨", "吴佩珊", "郑博文", "孙嘉怡", "何俊杰", "许文静"].map((name) => (
        <div key={name} style={{ ...bar, ...style.fieldName }}>
          {name}
        </div>
      ))}
    </div>
  ),
};

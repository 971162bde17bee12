/*
 * Shows the tab bar above real pages in three looks: on white, on a coloured background and with
 * large labels aligned to the left. Each look is a function that TabPages calls with the state of
 * the bar, so the tabs and the underline follow the pages when they are swiped.
 */
import { theme } from "@/common/theme";
import type { TabBarProps } from "../scrolling/TabBarProps";
import { TabPage } from "../TabPages/TabPage";
import { TabPages } from "../TabPages/TabPages";
import { ScrollableTabBar } from "./ScrollableTabBar";

const { primary, title, subTitle, divider } = theme.color;

/**
 * The keys are the tab labels, and the values are the rows of their pages.
 */
const products = {
  固定收益: ["稳盈180天 3号 · 4.20%", "安享季季丰 12期 · 3.85%", "信诚稳健一年期 · 4.60%"],
  私募基金: ["远见成长混合二期 · 100万起", "明睿量化中性1号 · 100万起"],
  保险: ["安康一生终身寿险", "岁岁金养老年金", "全家医疗2024版"],
  海外配置: ["环球债券精选 · 美元"],
  家族信托: ["传承系列标准版 · 1000万起"],
  税务规划: ["年度个税汇算咨询"],
  法律咨询: ["婚姻财产协议咨询"],
};

const content = (rows: string[]) =>
  rows.map((row) => (
    <div key={row} style={{ padding: 14, borderBottom: `1px solid ${divider}`, background: "#fff" }}>
      {row}
    </div>
  ));

/**
 * An empty list selects all products. The tabs keep the order of `products`, whatever the order of
 * `names`.
 */
const pages = (names: string[]) =>
  Object.entries(products)
    .filter(([name]) => names.length === 0 || names.includes(name))
    .map(([name, rows]) => (
      <TabPage key={name} tabLabel={name}>
        {content(rows)}
      </TabPage>
    ));

/**
 * `bar` is spread first, so the look is added to the tabs, the active index and the callbacks from
 * TabPages.
 */
const onWhite = (bar: TabBarProps) => (
  <ScrollableTabBar
    {...bar}
    backgroundColor="#fff"
    activeTextColor={primary}
    inactiveTextColor={title}
    underlineStyle={{ width: 28, height: 2 }}
    tabBarUnderlineBackgroundColor={primary}
  />
);

/**
 * The inactive labels are white with 70% opacity, because `b3` is 179 of 255.
 */
const onColour = (bar: TabBarProps) => (
  <ScrollableTabBar
    {...bar}
    backgroundColor={primary}
    activeTextColor="#fff"
    inactiveTextColor="#ffffffb3"
    style={{ borderBottomWidth: 0 }}
    underlineStyle={{ width: 28, height: 2, bottom: 5, borderRadius: 1 }}
    tabBarUnderlineBackgroundColor="#fff"
  />
);

/**
 * Only the active label gets the font size of 20, so labels change their width when another tab is
 * selected.
 */
const largeLabel = (bar: TabBarProps) => (
  <ScrollableTabBar
    {...bar}
    style={{ height: 56, justifyContent: "flex-start", borderBottomWidth: 0, background: "#fff" }}
    activeTextColor={title}
    inactiveTextColor={subTitle}
    activeTextStyle={{ fontSize: 20 }}
    underlineStyle={{ width: 15, height: 3, bottom: 6 }}
    tabBarUnderlineBackgroundColor={primary}
  />
);

/**
 * `page={4}` opens the fifth tab, 家族信托, to show how the bar treats an active tab further along the
 * row.
 */
export default {
  两个标签: (
    <TabPages style={{ height: 200 }} renderTabBar={onWhite}>
      {pages(["固定收益", "私募基金"])}
    </TabPages>
  ),
  标签多于一屏: (
    <TabPages style={{ height: 200 }} renderTabBar={onColour} page={4}>
      {pages([])}
    </TabPages>
  ),
  靠左的大字标签: (
    <TabPages style={{ height: 200 }} renderTabBar={largeLabel}>
      {pages(["固定收益", "私募基金", "保险"])}
    </TabPages>
  ),
};

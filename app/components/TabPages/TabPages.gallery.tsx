/*
 * An example of two tabs that each hold a scrolling list. `TabPages` passes the state of the tabs
 * to `renderTabBar`, where it is spread into the bar along with the colours. The lists load their
 * rows from `getFees`, which stands in for a request.
 */
import { theme } from "@/common/theme";
import { FlatList } from "../FlatList/FlatList";
import { ScrollableTabBar } from "../ScrollableTabBar/ScrollableTabBar";
import { TabPage } from "./TabPage";
import { TabPages } from "./TabPages";

const { primary, title } = theme.color;
/**
 * Counts down from December (index 0) to January (index 11).
 */
const months = Array.from({ length: 12 }, (_, index) => `2024年${12 - index}月`);

/**
 * Resolves to the shape that the list is given here: a success flag and the rows. Fees fall by 730
 * a month, so index 0 gives 18,600.00 and index 11 gives 10,570.00.
 */
async function getFees() {
  return {
    success: true,
    data: months.map((month, index) => ({ month, fee: (18_600 - index * 730).toLocaleString("zh-CN", { minimumFractionDigits: 2 }) })),
  };
}

/**
 * One element used in both tabs. React mounts it separately in each, so the lists don't share
 * state or scroll position.
 */
const fees = (
  <FlatList
    api={getFees}
    renderItem={({ item }) => (
      <div
        style={{
          display: "flex",
          justifyContent: "space-between",
          padding: 14,
          background: "#fff",
          borderBottom: "1px solid var(--color-divider)",
        }}
      >
        {item.month}
        <span style={{ fontVariantNumeric: "tabular-nums" }}>{item.fee}元</span>
      </div>
    )}
  />
);

export default {
  每页一个列表: (
    <TabPages
      style={{ height: 400 }}
      renderTabBar={(bar) => (
        <ScrollableTabBar
          {...bar}
          backgroundColor="#fff"
          activeTextColor={primary}
          inactiveTextColor={title}
          underlineStyle={{ width: 28, height: 2 }}
          tabBarUnderlineBackgroundColor={primary}
        />
      )}
    >
      <TabPage tabLabel="已结算">{fees}</TabPage>
      <TabPage tabLabel="待结算">{fees}</TabPage>
    </TabPages>
  ),
};

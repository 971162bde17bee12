/*
 * Shows three tab pages with a list of the same rows in each, for swipeTabs to swipe through.
 */
import { createRoot } from "react-dom/client";
import { applyTheme } from "@/common/applyTheme";
import { FlatList } from "@/components/FlatList/FlatList";
import { ScrollableTabBar } from "@/components/ScrollableTabBar/ScrollableTabBar";
import { TabPage } from "@/components/TabPages/TabPage";
import { TabPages } from "@/components/TabPages/TabPages";
import "@/navigation/frame.css";
import "@/components/antdTheme";
import { drawRow, getRows } from "./rows";

applyTheme();
// The labels and their order must match the swipes in swipeTabs, which waits for the tab with the
// expected name after each one: from the first to the last, then back.
createRoot(document.getElementById("app")!).render(
  <TabPages
    renderTabBar={(bar) => <ScrollableTabBar {...bar} underlineStyle={{ width: 28, height: 2 }} tabBarUnderlineBackgroundColor="navy" />}
  >
    {["全部", "已签约", "已取消"].map((name) => (
      <TabPage key={name} tabLabel={name}>
        <FlatList api={getRows} renderItem={drawRow} />
      </TabPage>
    ))}
  </TabPages>,
);

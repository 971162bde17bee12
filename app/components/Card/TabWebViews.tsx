/*
 * Renders one tab page for each entry, with a web view in the "webview" ones. TabPages calls the
 * tabBar function to draw the bar, which takes its state from the props it receives and its look
 * from the theme.
 */
import { theme } from "@/common/theme";
import { ScrollableTabBar } from "../ScrollableTabBar/ScrollableTabBar";
import type { TabBarProps } from "../scrolling/TabBarProps";
import { TabPage } from "../TabPages/TabPage";
import { TabPages } from "../TabPages/TabPages";
import { WebView } from "../WebView/WebView";

export interface TabEntry {
  /** The page of an "info" tab is empty. */
  type: "webview" | "info";
  /**
   * Read only for a "webview" tab.
   */
  uri?: string;
  name: string;
}

const { primary, title } = theme.color;

/** Shows web pages in tabs. */
export function TabWebViews({ data }: { data: readonly TabEntry[] }) {
  return (
    <TabPages style={{ minHeight: 300 }} renderTabBar={tabBar}>
      {data.map(({ type, uri, name }, index) => (
        <TabPage key={`category-${index}`} tabLabel={name}>
          {type === "webview" && <WebView source={{ uri }} style={{ height: "100%" }} />}
        </TabPage>
      ))}
    </TabPages>
  );
}

/**
 * Defined outside the component, so TabPages gets the same function on each render. The fixed
 * looks follow the spread and therefore win over those in bar.
 */
const tabBar = (bar: TabBarProps) => (
  <ScrollableTabBar
    {...bar}
    style={{ height: 42 }}
    backgroundColor="#fff"
    activeTextColor={primary}
    inactiveTextColor={title}
    textStyle={{ fontSize: theme.fontSize.main }}
    underlineStyle={{ width: 68, height: 3 }}
    tabBarUnderlineBackgroundColor={primary}
  />
);

import { compact } from "@/common/compact";
import { theme } from "@/common/theme";
import type { TabBarProps } from "../scrolling/TabBarProps";
import { ScrollableTabBar } from "./ScrollableTabBar";

/** The tabs of categories, in a bar of their own on a white ground. */
export const CategoryTabs = (bar: TabBarProps) => (
  <ScrollableTabBar
    {...bar}
    backgroundColor="#fff"
    activeTextColor={theme.color.primary}
    inactiveTextColor={theme.color.title}
    // The first may be there before the others, and is to stay in its place.
    style={{ height: compact.screen.scrollableTabbarHeight, justifyContent: bar.tabs.length > 1 ? undefined : "flex-start" }}
    underlineStyle={{ width: 50, height: 2 }}
    tabBarUnderlineBackgroundColor={theme.color.primary}
  />
);

import { compact } from "@/common/compact";
import { theme } from "@/common/theme";
import type { TabBarProps } from "../scrolling/TabBarProps";
import { ScrollableTabBar } from "./ScrollableTabBar";

/** Category tabs on a white background. */
export const CategoryTabs = (bar: TabBarProps) => (
  <ScrollableTabBar
    {...bar}
    backgroundColor="#fff"
    activeTextColor={theme.color.primary}
    inactiveTextColor={theme.color.title}
    // A single tab is aligned to the left, so that it doesn't move when others are added.
    style={{ height: compact.screen.scrollableTabbarHeight, justifyContent: bar.tabs.length > 1 ? undefined : "flex-start" }}
    underlineStyle={{ width: 50, height: 2 }}
    tabBarUnderlineBackgroundColor={theme.color.primary}
  />
);

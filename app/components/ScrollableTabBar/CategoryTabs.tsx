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
    style={{ height: compact.screen.scrollableTabbarHeight }}
    underlineStyle={{ width: 50, height: 2 }}
    tabBarUnderlineBackgroundColor={theme.color.primary}
  />
);

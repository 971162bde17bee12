import { compact } from "@/common/compact";
import { style as common } from "@/common/style";
import { theme } from "@/common/theme";
import type { TabBarProps } from "../scrolling/TabBarProps";
import { ScrollableTabBar } from "./ScrollableTabBar";

/** Tabs directly below a screen's header, with the same background. */
export const HeaderTabs = (bar: TabBarProps) => (
  <ScrollableTabBar
    {...bar}
    activeTextColor="#fff"
    inactiveTextColor="#ffffffb3"
    style={{ ...common.headGround, height: compact.screen.scrollableTabbarHeight, borderBottomWidth: 0 }}
    underlineStyle={{ width: 28, height: 2, bottom: 5, borderRadius: 1 }}
    tabBarUnderlineBackgroundColor={theme.color.sub}
  />
);

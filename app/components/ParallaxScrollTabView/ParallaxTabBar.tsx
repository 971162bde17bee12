import type { CSSProperties, MouseEvent, ReactNode } from "react";
import { theme } from "@/common/theme";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import type { TabBarProps } from "../scrolling/TabBarProps";
import { TabStrip } from "../scrolling/TabStrip";
import styles from "./ParallaxTabBar.module.css";

export interface TabBarLook {
  tabStyle?: CSSProperties;
  tabActivityTextStyle?: CSSProperties;
  tabTextStyle?: CSSProperties;
  /** `width` applies while the underline is at rest. During a swipe, the underline is longer. */
  tabUnderlineStyle?: CSSProperties;
  /** The style of the row of tabs. */
  tabsContainerStyle?: CSSProperties;
  tabBarStyle?: CSSProperties;
  /** For each pair of neighbouring tabs, the colours of the underline on its way from one to the other. */
  lineColors?: readonly (readonly string[])[];
  /** Called for every press, also on the open tab. The event tells which part of the label was pressed. */
  onPressTab?: (index: number, event: MouseEvent) => void;
}

interface Props extends Omit<TabBarProps, "tabs">, TabBarLook {
  /** Texts or elements. An element can override the look of the tab's text. */
  labels: ReactNode[];
}

const { primary, subTitle } = theme.color;
const underline: CSSProperties = { height: 3, borderRadius: 1.5, backgroundColor: primary };
const active: CSSProperties = { color: primary, fontSize: 16, fontWeight: "bold" };
const inactive: CSSProperties = { color: subTitle, fontSize: 14, fontWeight: "normal" };

export function ParallaxTabBar(props: Props) {
  const {
    labels,
    activeTab,
    goToPage,
    scrollValue,
    tabStyle,
    tabActivityTextStyle,
    tabTextStyle,
    tabUnderlineStyle,
    tabsContainerStyle,
    tabBarStyle,
    lineColors,
    onPressTab,
  } = props;
  return (
    <div className={styles.bar} style={tabBarStyle}>
      <TabStrip
        activeTab={activeTab}
        scrollValue={scrollValue}
        style={tabsContainerStyle}
        underlineStyle={{ ...underline, ...tabUnderlineStyle }}
        lineColors={lineColors}
      >
        {labels.map((label, index) => {
          const isActive = index === activeTab;
          const look = isActive ? { ...active, ...tabActivityTextStyle } : { ...inactive, ...tabTextStyle };
          return (
            <BaseTouchable
              key={index}
              role="tab"
              aria-selected={isActive}
              className={styles.tab}
              style={tabStyle}
              activeOpacity={0.4}
              onPress={(event) => {
                goToPage(index);
                onPressTab?.(index, event);
              }}
            >
              <span style={look}>{label}</span>
            </BaseTouchable>
          );
        })}
      </TabStrip>
    </div>
  );
}

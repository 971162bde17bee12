/*
 * Renders the tabs as buttons in a TabStrip, which scrolls them and draws the underline. The bar
 * holds no state of its own: `activeTab` and `scrollValue` come from the pages, and a press goes
 * back to them through `goToPage`. The handle can scroll a tab into view without opening its page.
 */
import { type CSSProperties, type Ref, type UIEventHandler, useImperativeHandle, useRef } from "react";
import { SButton } from "../SButton/SButton";
import type { TabBarProps } from "../scrolling/TabBarProps";
import { TabStrip, type TabStripHandle } from "../scrolling/TabStrip";
import styles from "./ScrollableTabBar.module.css";

export interface ScrollableTabBarHandle {
  /** Scrolls the tab into view. Despite the name, the page of the tab isn't opened. */
  changePage(index: number): void;
}

interface Props extends TabBarProps {
  ref?: Ref<ScrollableTabBarHandle>;
  backgroundColor?: string;
  activeTextColor?: string;
  inactiveTextColor?: string;
  style?: CSSProperties;
  tabStyle?: CSSProperties;
  textStyle?: CSSProperties;
  activeTextStyle?: CSSProperties;
  inactiveTextStyle?: CSSProperties;
  activeTextWrapperStyle?: CSSProperties;
  inactiveTextWrapperStyle?: CSSProperties;
  /** `width` applies while the underline is at rest. During a swipe, the underline is longer. */
  underlineStyle?: CSSProperties;
  /**
   * A `backgroundColor` in `underlineStyle` takes precedence over this.
   */
  tabBarUnderlineBackgroundColor?: string;
  /**
   * Reports the scrolling of the tabs, not of the pages.
   */
  onScroll?: UIEventHandler;
}

/** The tab bar above swipeable pages, with an underline that follows the swipe. */
export function ScrollableTabBar(props: Props) {
  const {
    ref,
    tabs,
    activeTab,
    goToPage,
    scrollValue,
    backgroundColor,
    style,
    tabStyle,
    underlineStyle,
    tabBarUnderlineBackgroundColor,
    onScroll,
  } = props;
  const strip = useRef<TabStripHandle>(null);
  const changePage = (index: number) => strip.current?.reveal(index);
  // The empty dependency list is enough, because `changePage` only reads the ref, which stays the
  // same object.
  useImperativeHandle(ref, () => ({ changePage }), []);

  // Scrolls first, so that a tab cut off at the edge comes into view even if it is already active
  // and the page doesn't change.
  const press = (index: number) => {
    changePage(index);
    goToPage(index);
  };
  return (
    <div className={styles.bar} style={{ backgroundColor, ...style }}>
      <TabStrip
        ref={strip}
        activeTab={activeTab}
        scrollValue={scrollValue}
        underlineStyle={{ height: 4, borderRadius: 4, backgroundColor: tabBarUnderlineBackgroundColor, ...underlineStyle }}
        onScroll={onScroll}
      >
        {tabs.map((name, index) => (
          <SButton
            key={index}
            role="tab"
            aria-selected={index === activeTab}
            className={styles.tab}
            style={tabStyle}
            onPress={() => press(index)}
          >
            <Label {...props} name={name} isActive={index === activeTab} />
          </SButton>
        ))}
      </TabStrip>
    </div>
  );
}

/**
 * Receives all props of the bar and picks the styles for its state.
 */
function Label(props: Props & { name: string; isActive: boolean }) {
  const { name, isActive, textStyle, activeTextColor = "navy", inactiveTextColor = "black" } = props;
  // Later entries win: `textStyle` can replace the colour and the bold weight, and the style for
  // the state can replace `textStyle`. A colour in `textStyle` therefore makes `activeTextColor`
  // and `inactiveTextColor` ineffective.
  const look: CSSProperties = isActive
    ? { color: activeTextColor, fontWeight: "bold", ...textStyle, ...props.activeTextStyle }
    : { color: inactiveTextColor, ...textStyle, ...props.inactiveTextStyle };
  return (
    <span style={isActive ? props.activeTextWrapperStyle : props.inactiveTextWrapperStyle}>
      <span style={look}>{name}</span>
    </span>
  );
}

import { cloneElement, type CSSProperties, type ReactElement, type ReactNode, type Ref, useImperativeHandle, useRef } from "react";
import { NAV_HEIGHT, STATUS_HEIGHT } from "@/common/layout";
import { display } from "@/native/display";
import { useSteadyScroll } from "../scrolling/useSteadyScroll";
import { PageRow } from "../TabPages/PageRow";
import { useTabPages } from "../TabPages/TabPage";
import { usePages } from "../TabPages/usePages";
import { type PageHandle, ParallaxPage, type ParallaxPageProps } from "./ParallaxPage";
import { ParallaxTabBar, type TabBarLook } from "./ParallaxTabBar";
import { useHeadHeight } from "./useHeadHeight";
import { usePageOffsets } from "./usePageOffsets";
import { useVacantPage } from "./useVacantPage";
import styles from "./ParallaxScrollTabView.module.css";

export interface ParallaxScrollTabViewHandle {
  goToPage(index: number): void;
  /** What scrolls, to be sent to an offset. */
  getScrollResponder(): HTMLElement | null;
}

interface Props extends TabBarLook {
  ref?: Ref<ParallaxScrollTabViewHandle>;
  /** The pages. Each child's `tabLabel` labels its tab. */
  children?: ReactNode;
  renderHeaderItem?: ReactElement;
  /** "delay" lets the head leave more slowly than the pages come. */
  parallaxType?: "follow" | "delay";
  /** How much of the head stays in view. */
  headerStopTop?: number;
  /** The head's height until it is laid out. */
  estimateHeight?: number;
  /** Of a bar that the screen shows below the view. */
  footerHeight?: number;
  /** False keeps the height of that bar free at the end of the pages, too. */
  setContainerHeight?: boolean;
  /** Part of the view's height: with less than that below, the open page is asked for more rows. */
  onEndReachedThreshold?: number;
  onChangeTab?: (change: { i: number }) => void;
  onParallaxScroll?: (offset: number) => void;
  /** A `PullToRefresh` without content. */
  refreshControl?: ReactElement<{ children?: ReactNode }>;
  /** No swiping. */
  locked?: boolean;
  containerStyle?: CSSProperties;
  headerStyle?: CSSProperties;
  childContainerStyle?: CSSProperties;
}

/** Pages drawn ahead on each side of the open one. */
const AHEAD = 3;

/** Tab pages below a head, in one scroll area that fills its place: the head scrolls away, and the tabs stay at the top. */
export function ParallaxScrollTabView(props: Props) {
  const {
    ref,
    children,
    parallaxType = "follow",
    headerStopTop = 0,
    estimateHeight = 100,
    setContainerHeight = true,
    onEndReachedThreshold = 0.5,
  } = props;
  const footerHeight = Math.max(props.footerHeight ?? 0, 0);
  const pages = useTabPages<ParallaxPageProps>(children);
  const area = useRef<HTMLDivElement>(null);
  const openPage = useRef<PageHandle>(null);
  const [head, headerHeight] = useHeadHeight(estimateHeight);
  const keys = pages.map(({ key }) => key);
  const { row, onScroll, activeTab, scrollValue, goToPage } = usePages({ keys, onChangeTab: props.onChangeTab });

  const stop = parallaxType === "follow" ? headerStopTop : 0;
  const hold = useSteadyScroll(area, head);
  const tellVacantPage = useVacantPage({ area, row, openPage });
  const onMove = () => {
    const { scrollTop, scrollHeight, clientHeight } = area.current!;
    if (scrollHeight - scrollTop - clientHeight < clientHeight * onEndReachedThreshold) openPage.current?.handleLoadMore?.();
    tellVacantPage();
    hold();
  };
  const collapsedAt = () => head.current!.offsetHeight - stop;
  const moved = usePageOffsets({ area, row, keys, scrollValue, activeTab, collapsedAt, onMove });
  useImperativeHandle(ref, () => ({ goToPage, getScrollResponder: () => area.current }));

  const scroll = () => {
    props.onParallaxScroll?.(area.current!.scrollTop);
    moved();
  };
  const scrollArea = (
    <div ref={area} className={styles.area} style={props.containerStyle} onScroll={scroll}>
      <div
        ref={head}
        className={`${styles.head} ${stop > 0 ? styles.staying : ""} ${parallaxType === "delay" ? styles.delayed : ""}`}
        style={props.headerStyle}
      >
        {props.renderHeaderItem}
      </div>
      <div className={styles.body} hidden={pages.length === 0}>
        {pages.length > 0 && (
          <div className={styles.tabs}>
            <ParallaxTabBar
              {...props}
              labels={pages.map((page) => page.props.tabLabel)}
              activeTab={activeTab}
              goToPage={goToPage}
              scrollValue={scrollValue}
            />
          </div>
        )}
        <PageRow
          ref={row}
          pages={pages.map((page, index) => (
            <ParallaxPage key={page.key} page={page} headerHeight={headerHeight} openPage={index === activeTab ? openPage : undefined} />
          ))}
          activeTab={activeTab}
          ahead={AHEAD}
          locked={props.locked}
          className={styles.pages}
          style={{ paddingBottom: setContainerHeight ? 0 : footerHeight }}
          pageStyle={props.childContainerStyle}
          onScroll={onScroll}
        />
      </div>
    </div>
  );
  // The bar may lie over the view's place, or below it.
  const height = footerHeight > 0 ? display.height - STATUS_HEIGHT - NAV_HEIGHT - footerHeight : undefined;
  return (
    <div
      className={styles.frame}
      style={{ height, "--head": `${headerHeight}px`, "--stop": `${stop}px`, ...props.containerStyle } as CSSProperties}
    >
      {props.refreshControl ? cloneElement(props.refreshControl, {}, scrollArea) : scrollArea}
    </div>
  );
}

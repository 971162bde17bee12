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
  /** Returns the scrolling element. */
  getScrollResponder(): HTMLElement | null;
}

interface Props extends TabBarLook {
  ref?: Ref<ParallaxScrollTabViewHandle>;
  /** The pages. Each child's `tabLabel` labels its tab. */
  children?: ReactNode;
  renderHeaderItem?: ReactElement;
  /** With "delay", the head scrolls away more slowly than the pages. */
  parallaxType?: "follow" | "delay";
  /** The height of the part of the head that stays in view. */
  headerStopTop?: number;
  /** The assumed height of the head until it is measured. */
  estimateHeight?: number;
  /** The height of a bar that the screen shows below the view. */
  footerHeight?: number;
  /** If false, a space of `footerHeight` is added below the pages. */
  setContainerHeight?: boolean;
  /** The distance from the end at which the open page loads more rows, as a fraction of the view's height. */
  onEndReachedThreshold?: number;
  onChangeTab?: (change: { i: number }) => void;
  onParallaxScroll?: (offset: number) => void;
  /** A `PullToRefresh` without children. */
  refreshControl?: ReactElement<{ children?: ReactNode }>;
  /** Disables swiping. */
  locked?: boolean;
  containerStyle?: CSSProperties;
  headerStyle?: CSSProperties;
  childContainerStyle?: CSSProperties;
}

/** The number of pages that are rendered ahead on each side of the open one. */
const PAGES_AHEAD = 3;

/** Tab pages below a head, in one scroll area. The head scrolls away, and the tabs stay at the top. */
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
  const saveAnchors = useSteadyScroll(area, head);
  const updateVacantPage = useVacantPage({ area, row, openPage });
  const onMove = () => {
    const { scrollTop, scrollHeight, clientHeight } = area.current!;
    if (scrollHeight - scrollTop - clientHeight < clientHeight * onEndReachedThreshold) openPage.current?.handleLoadMore?.();
    updateVacantPage();
    saveAnchors();
  };
  const collapsedAt = () => head.current!.offsetHeight - stop;
  const afterScroll = usePageOffsets({ area, row, keys, scrollValue, activeTab, collapsedAt, onMove });
  useImperativeHandle(ref, () => ({ goToPage, getScrollResponder: () => area.current }));

  const scroll = () => {
    props.onParallaxScroll?.(area.current!.scrollTop);
    afterScroll();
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
          ahead={PAGES_AHEAD}
          locked={props.locked}
          className={styles.pages}
          style={{ paddingBottom: setContainerHeight ? 0 : footerHeight }}
          pageStyle={props.childContainerStyle}
          onScroll={onScroll}
        />
      </div>
    </div>
  );
  // The view ends above the screen's footer, which would otherwise cover its lower part.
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

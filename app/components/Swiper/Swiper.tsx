/*
 * Wraps the library's swiper with this app's defaults and its own page dots. The children become
 * library items, and `PausingSwiper` handles the automatic turning. The three properties for the
 * dots are collected in `dots` and go to `dotsLike`, which returns the function that the library
 * calls to draw the indicator.
 */
import { Swiper as LibrarySwiper } from "antd-mobile";
import { Children, type CSSProperties, type ReactNode } from "react";
import { PausingSwiper } from "./PausingSwiper";
import styles from "./Swiper.module.css";

interface Props {
  autoplay?: boolean;
  horizontal?: boolean;
  showsPagination?: boolean;
  height?: number;
  /**
   * Replaces the default dot of the pages that aren't open; `activeDot` does so for the open one.
   */
  dot?: ReactNode;
  activeDot?: ReactNode;
  paginationStyle?: CSSProperties;
  children?: ReactNode;
}

/** Pages in an endless loop, with a dot for each. */
export function Swiper({ autoplay = false, horizontal = true, showsPagination = true, height, children, ...dots }: Props) {
  // Drops null and false children, so conditional pages leave no blank page and no extra dot.
  const pages = Children.toArray(children);
  if (pages.length === 0) return null;
  return (
    <PausingSwiper
      data-scroll-x
      loop
      autoplay={autoplay}
      direction={horizontal ? "horizontal" : "vertical"}
      style={height ? { "--height": `${height}px` } : undefined}
      indicator={showsPagination && dotsLike(dots)}
    >
      {pages.map((page, index) => (
        <LibrarySwiper.Item key={index}>{page}</LibrarySwiper.Item>
      ))}
    </PausingSwiper>
  );
}

type Look = Pick<Props, "dot" | "activeDot" | "paginationStyle">;

/**
 * With 3 pages and a current index of 1, the result is dot, active dot, dot. The default active
 * dot differs by its `data-active` attribute alone, which the stylesheet can select.
 */
function dotsLike({ dot = <i />, activeDot = <i data-active />, paginationStyle }: Look) {
  return (total: number, current: number) => (
    <div className={styles.dots} style={paginationStyle} aria-hidden>
      {Array.from({ length: total }, (_, index) => (
        <span key={index}>{index === current ? activeDot : dot}</span>
      ))}
    </div>
  );
}

/*
 * Renders the rows that `useRows` keeps and, if there are none, a loading sign, a failure or the
 * empty view. Requests start in two ways: `restart` only marks that one is needed and draws again,
 * so that it goes out with the props of that render, while `call.refresh` and `call.loadMore` go
 * to the call directly. Owners and the tab view reach these functions through the handle, which
 * works on the call's state and not on the rendered rows.
 */
import { DotLoading } from "antd-mobile";
import { type CSSProperties, Fragment, type ReactNode, useEffect, useEffectEvent, useImperativeHandle, useRef } from "react";
import { theme } from "@/common/theme";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import { EmptyView } from "../EmptyView/EmptyView";
import { FailureView } from "../EmptyView/FailureView";
import type { ListCall, ListParam, PageRowOf } from "../paging/ListCall";
import type { Paged } from "../paging/PagedCall";
import { useResize } from "../scrolling/useResize";
import type { PageNumbers, ParallaxListProps } from "./ParallaxListProps";
import { useRows } from "./useRows";
import styles from "./ParallaxList.module.css";

export type { ParallaxListHandle, ParallaxListProps } from "./ParallaxListProps";

/** A paged list for a page of a `ParallaxScrollTabView`. It renders all its rows, and the tab view scrolls them. */
export function ParallaxList<Call extends ListCall = ListCall, Row = PageRowOf<Call>>(
  props: ParallaxListProps<Call, Row> & ListParam<NoInfer<Call>> & PageNumbers<NoInfer<Call>>,
) {
  const { ref, renderItem = drawComment, loadMore = true, containerStyle, headerHeight = 0, onLayout, onLoad } = props;
  const { rows, hasMore, activity, isOutdated, error, call, restart, revalidate, removeRows } = useRows(props);
  const frame = useRef<HTMLDivElement>(null);
  // The sum of all distances so far. It goes straight into a CSS variable, so following the scroll
  // needs no render. Later renders leave `--scrolled` alone, since the component's own styles
  // don't include it.
  const scrolled = useRef(0);

  useImperativeHandle(ref, () => {
    const handleLoadMore = () => void call.loadMore();
    return {
      refresh: restart,
      revalidate,
      removeRows,
      handleLoadMore,
      // Reads the rows from the call, because the handle isn't rebuilt when they change and `rows`
      // would be stale here. An empty array still counts as rows: it appends nothing and sends no
      // request.
      loadMore: (more) => (more ? call.replace([...call.getState().content, ...more]) : handleLoadMore()),
      isEmpty: () => call.getState().content.length === 0,
      scrollEmptyView: (distance) => {
        scrolled.current += distance;
        frame.current?.style.setProperty("--scrolled", `${scrolled.current}px`);
      },
    };
  }, [call, restart, revalidate, removeRows]);
  // Both functions read the ref only when called, because it is still null during the first
  // render.
  useResize(
    () => frame.current!,
    () => onLayout?.({ width: frame.current!.offsetWidth, height: frame.current!.offsetHeight }),
  );
  // An effect event calls the latest `onLoad` without being a dependency. Otherwise an owner that
  // passes a new function with each render would be told about the same rows again. The effect
  // also runs after the first render, even if there are no rows yet.
  const notifyRows = useEffectEvent((all: typeof rows) => onLoad?.(all));
  useEffect(() => notifyRows(rows), [rows]);

  return (
    <div
      ref={frame}
      data-rows
      className={rows.length === 0 ? styles.vacant : styles.rows}
      aria-busy={isOutdated && activity === "refreshing"}
      style={{ "--head": `${headerHeight}px`, ...containerStyle } as CSSProperties}
    >
      {rows.map((row, index) => (
        <Fragment key={index}>{renderItem(row, index, rows)}</Fragment>
      ))}
      {rows.length === 0 && (
        <NoRows
          {...props}
          // During an automatic reload, the error or the empty view stays.
          isLoading={!error && activity !== "idle" && activity !== "revalidating"}
          error={error}
          onPress={restart}
          onRetry={() => call.refresh(props.pageNo ?? 0)}
        />
      )}
      {loadMore && <ListFooter {...props} isLoading={activity === "loadingMore"} hasMore={hasMore} onPress={() => void call.loadMore()} />}
    </div>
  );
}

/**
 * Draws rows for owners without `renderItem`. A null row or one without `comment` gives an empty
 * item.
 */
const drawComment = (row: unknown) => (
  <BaseTouchable style={{ width: "100%" }}>{(row as { comment?: ReactNode } | null)?.comment}</BaseTouchable>
);

interface StateProps {
  isLoading: boolean;
  onPress: () => void;
}

/**
 * Shows at most one view: loading first, then the failure, then the empty view, and nothing if
 * `empty` isn't set. The list never passes `isLoading` together with an error, so an automatic
 * reload doesn't hide the failure. A retry calls the page's request directly and hands its promise
 * to the failure view, while a press on the empty view goes through `restart`.
 */
function NoRows({
  empty,
  emptyTextStyle,
  isLoading,
  error,
  onPress,
  onRetry,
}: StateProps & { onRetry: () => Promise<void> } & Pick<Paged<unknown>, "error"> &
  Pick<ParallaxListProps<ListCall, never>, "empty" | "emptyTextStyle">) {
  return (
    <div className={styles.empty}>
      <div className={styles.shown}>
        {isLoading && (
          <output className={styles.loading} aria-label="加载中">
            <DotLoading />
          </output>
        )}
        {!isLoading && error && <FailureView msg={error.text} onRetry={onRetry} />}
        {!isLoading && !error && empty && (
          <EmptyView
            source={empty.source}
            title={empty.title || "暂无数据"}
            textStyle={{ fontSize: theme.fontSize.second, ...emptyTextStyle }}
            onPress={onPress}
          />
        )}
      </div>
    </div>
  );
}

type FooterProps = Pick<ParallaxListProps<ListCall, never>, "renderFooterLoading" | "renderFooterLoadMore" | "footerContainerStyle">;

function ListFooter(props: StateProps & FooterProps & { hasMore: boolean }) {
  const { isLoading, hasMore, onPress, renderFooterLoading, renderFooterLoadMore, footerContainerStyle } = props;
  const loading = renderFooterLoading ?? (() => <DotLoading className={styles.more} />);
  // A custom `renderFooterLoadMore` is called even if there is no further page. Only the default
  // checks `hasMore`, and it leaves the footer empty after the last page.
  const offer =
    renderFooterLoadMore ??
    (() =>
      hasMore && (
        <BaseTouchable className={styles.more} onPress={onPress}>
          点击加载更多
        </BaseTouchable>
      ));
  return (
    <div className={styles.footer} style={footerContainerStyle}>
      {isLoading ? loading() : offer()}
    </div>
  );
}

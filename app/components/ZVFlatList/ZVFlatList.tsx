/*
 * Draws a list that loads its rows page by page. A `PageRequests` object, made once per mounted
 * list, holds the rows and the loading state; the component subscribes to its store and draws
 * again when that changes. New props reach it through an effect, while pulling down, nearing the
 * end and the methods of the ref call it directly. What shows depends on the state: loading view,
 * failure, empty view or rows.
 */
import { DotLoading } from "antd-mobile";
import { type ReactNode, useEffect, useImperativeHandle, useMemo, useRef, useState, useSyncExternalStore } from "react";
import { theme } from "@/common/theme";
import { EmptyView } from "../EmptyView/EmptyView";
import { FailureView } from "../EmptyView/FailureView";
import { LoadingView } from "../LoadingView/LoadingView";
import type { ListCall, ListParam, PageRowOf } from "../paging/ListCall";
import { PullToRefresh } from "../PullToRefresh/PullToRefresh";
import { VirtualRows } from "../VirtualRows/VirtualRows";
import { PageRequests } from "./PageRequests";
import type { AnyPageList, ZVFlatListProps } from "./ZVFlatListProps";
import styles from "./ZVFlatList.module.css";

export type { ZVFlatListHandle } from "./ZVFlatListProps";

/** A paged list for calls that return a `Page`, which contains the total number of rows and says whether it is the last page. */
export function ZVFlatList<Call extends ListCall = ListCall, Row = PageRowOf<Call>>(
  props: ZVFlatListProps<Call, Row> & ListParam<NoInfer<Call>>,
) {
  return <PageList {...props} />;
}

const aboveMiddle = { top: -40 };

function PageList(props: AnyPageList) {
  // The initializer runs only on mounting, so later props can't arrive here; the effect below
  // hands them over.
  const [requests] = useState(() => new PageRequests(props));
  const { content, activity, error } = useSyncExternalStore(requests.call.subscribe, requests.call.getState);
  const area = useRef<HTMLDivElement>(null);

  // Has no dependency list on purpose: it runs after each render, so that the requests work with
  // the latest props.
  useEffect(() => requests.update(props));
  useEffect(() => () => requests.stop(), [requests]);
  useImperativeHandle(
    props.ref,
    () => ({
      // Read from the store at the time of the call, so the handle needn't be rebuilt when rows
      // arrive.
      getAllData: () => requests.call.getState().content.data,
      // An empty array is truthy, so it goes to `showRows` and doesn't start a reload.
      refresh: (rows) => (rows ? requests.showRows(rows) : void requests.refresh()),
      // Does nothing while a loading, failure or empty view has replaced the rows, because `area`
      // is null then.
      scrollToOffset: ({ offset, animated }) => area.current?.scrollTo({ top: offset, behavior: animated ? "smooth" : "auto" }),
      handleRefresh: () => void requests.refresh(),
      handleLoadMore: () => void requests.call.loadMore(),
      startRequst: requests.start,
    }),
    [requests],
  );

  // A change in the store keeps the same `props` object, so `drawRow` stays the same function
  // while pages load. It changes when the parent renders again.
  const drawRow = useMemo(() => {
    const { renderItem, renderSeparator } = props;
    return (item: unknown, index: number) => (
      <>
        {index > 0 && renderSeparator?.()}
        {renderItem(item, index)}
      </>
    );
  }, [props]);

  if (content.isWaiting) return <LoadingView isVisible style={{ ...aboveMiddle, ...props.loadingStyle }} />;
  const header = props.renderHeader?.({ data: content.data, total: content.total });
  // An error replaces the list only if there are no rows. If a later page fails, the loaded rows
  // stay visible.
  if (content.data.length === 0 && error) return <FailureView msg={error.text} onRetry={requests.start} />;
  if (content.data.length === 0) return <NoRows empty={props.empty} header={header} onPress={requests.start} />;
  const spinner = activity === "loadingMore" && <DotLoading className={styles.more} />;
  return (
    <PullToRefresh onRefresh={requests.refresh} disabled={props.canPullRefresh === false || props.inverted}>
      <VirtualRows
        ref={area}
        items={content.data}
        drawRow={drawRow}
        header={header}
        footer={props.renderFooter ? props.renderFooter() : spinner}
        columns={props.numColumns}
        inverted={props.inverted}
        onScroll={props.onScroll}
        onNearEnd={() => void requests.call.loadMore()}
      />
    </PullToRefresh>
  );
}

function NoRows({ empty, header, onPress }: Pick<AnyPageList, "empty"> & { header: ReactNode; onPress: () => void }) {
  // Without a picture or title the header is dropped too, even if `empty.header.visible` is set.
  if (!empty?.source || !empty.title) return null;
  const view = <EmptyView source={empty.source} title={empty.title} textStyle={{ color: theme.color.title }} onPress={onPress} />;
  if (!empty.header?.visible) return view;
  return (
    <div className={styles.column}>
      {header}
      {view}
    </div>
  );
}

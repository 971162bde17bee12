/*
 * Draws a list with its head, its rows and a message for an empty or failed result. `ListView`
 * chooses the message and decides whether it takes the whole area or, below a head, goes to
 * `Rows`. `Rows` passes the data to `VirtualRows` and adds pulling and loading more. User actions
 * go out through `requests`, and their outcome comes back as a new `state`.
 */
import { DotLoading } from "antd-mobile";
import { memo, type ReactNode, type RefObject, useState } from "react";
import { failureText } from "@/common/failureText";
import { EmptyView } from "../EmptyView/EmptyView";
import { FailureView } from "../EmptyView/FailureView";
import type { Paged } from "../paging/PagedCall";
import { PullToRefresh } from "../PullToRefresh/PullToRefresh";
import type { DrawRow } from "../VirtualRows/DrawnRow";
import { type RowsHandle, VirtualRows } from "../VirtualRows/VirtualRows";
import type { AnyList } from "./FlatListProps";
import type { ListContent, ListRequests } from "./ListRequests";
import styles from "./FlatList.module.css";

interface Props {
  list: AnyList;
  state: Paged<ListContent>;
  requests: ListRequests;
  handle: RefObject<RowsHandle | null>;
  drawRow: DrawRow<unknown>;
}

/** With `update={false}`, the list is rendered again only for a new reply or error. */
const isUnchanged = ({ state: before }: Props, { list, state }: Props) =>
  list.update === false && state.content.replies === before.content.replies && state.error === before.error;

/**
 * For lists without `update={false}` the comparison is false, so `memo` skips no render by the
 * parent. With it, a change of `state.activity` alone isn't drawn.
 */
export const ListView = memo(function ListView(props: Props) {
  const { list, state, requests } = props;
  const { data, empty } = state.content;
  const { error, isOutdated } = state;
  // Marks a refresh that was started by pulling, for which the dots in the middle of the list stay
  // hidden.
  const [isPulled, setPulled] = useState(false);
  const pull = async () => {
    setPulled(true);
    // Waiting here keeps `isPulled` set for the whole refresh, not only for its start.
    await requests.refresh();
    setPulled(false);
  };
  // The error also replaces the empty result of an earlier search, because the current search may have results.
  const hasNothing = error !== undefined && data.length === 0 && (!empty || isOutdated);
  // A failure goes before the empty view. If a reload of an empty list fails while `isOutdated` is
  // false, the empty view stays and the error appears as a toast.
  const message = hasNothing ? (
    <FailureView msg={error.text} onRetry={requests.refresh} />
  ) : (
    empty && <NoRows list={list} onPress={requests.refresh} />
  );
  const pinnedHead = list.renderPinnedHead?.(state.content.payload);
  // `renderHeader` doesn't count here. In a list with only that header, a message replaces `Rows`
  // entirely.
  const hasHead = Boolean(list.head || pinnedHead);
  const isLoading = state.activity === "refreshing" && !isPulled && !list.beginLoading;
  // The toast has the error's id as its key, so a second error with the same text mounts a new
  // element.
  return (
    <div className={styles.list} style={list.style}>
      {message && !hasHead ? message : <Rows {...props} pinnedHead={pinnedHead} message={message} onPull={pull} />}
      {isLoading && (
        <output className={styles.loading} data-below-head={hasHead || undefined} aria-label="加载中">
          <DotLoading />
        </output>
      )}
      {error?.text && !hasNothing && (
        <div key={error.id} className={styles.toast} role="alert">
          {failureText(error.text)}
        </div>
      )}
    </div>
  );
}, isUnchanged);

interface RowsProps extends Props {
  pinnedHead: ReactNode;
  /** Shown below the head instead of the rows. */
  message: ReactNode;
  onPull: () => Promise<void>;
}

function Rows({ list, state, requests, handle, drawRow, pinnedHead, message, onPull }: RowsProps) {
  // `indices` counts the result of `renderHeader` as entry 0, but `pinned` counts only rows. With
  // that header, 3 becomes 2; without it, 3 stays 3.
  const { head, renderHeader, canRefresh = true, shouldLoadMore = true, indices } = list;
  const below = message && <div className={styles.message}>{message}</div>;
  const spinner = state.activity === "loadingMore" && (
    <output className={styles.more} aria-label="加载更多">
      <DotLoading />
    </output>
  );
  // In an inverted list, pulling down scrolls to further rows instead.
  const canPull = canRefresh && !requests.isLocal && !list.inverted;
  // The footer has an order of precedence: the message, then `renderFooter`, then the spinner. A
  // list with `renderFooter` therefore never shows the spinner.
  return (
    <PullToRefresh onRefresh={onPull} disabled={!canPull}>
      <VirtualRows
        handle={handle}
        items={state.content.data}
        drawRow={drawRow}
        header={renderHeader?.(state.content.payload) ?? head}
        pinnedHeader={pinnedHead}
        pinned={indices === undefined ? undefined : indices - (renderHeader ? 1 : 0)}
        footer={below || (list.renderFooter ? list.renderFooter() : spinner)}
        columns={list.numColumns}
        inverted={list.inverted}
        onNearEnd={shouldLoadMore ? requests.loadMore : undefined}
      />
    </PullToRefresh>
  );
}

function NoRows({ list: { renderEmpty, empty }, onPress }: { list: AnyList; onPress: () => void }) {
  // This is a finished node, not a function, and it doesn't receive `onPress`.
  if (renderEmpty) return renderEmpty;
  return empty?.title ? <EmptyView source={empty.source} title={empty.title} onPress={onPress} /> : null;
}

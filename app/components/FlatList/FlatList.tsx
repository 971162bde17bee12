import { useEffect, useImperativeHandle, useMemo, useReducer, useRef, useState, useSyncExternalStore } from "react";
import type { ListCall, ListParam, PageRowOf } from "../paging/ListCall";
import type { RowsHandle } from "../VirtualRows/VirtualRows";
import type { AnyList, FlatListProps, ServiceFlagsOf } from "./FlatListProps";
import { ListRequests } from "./ListRequests";
import { ListView } from "./ListView";

export type { FlatListHandle, ListEntry, ListPageQuery } from "./FlatListProps";

/** A list of the results of a paged server call. The first page loads immediately, the others while the adviser scrolls. */
export function FlatList<Call extends ListCall = ListCall, Row = PageRowOf<Call>, Columns extends number = 1>(
  props: FlatListProps<Call, Row, Columns> & ListParam<NoInfer<Call>> & ServiceFlagsOf<NoInfer<Call>>,
) {
  return <PagedList {...props} />;
}

function PagedList(props: AnyList) {
  const [requests] = useState(() => new ListRequests(props));
  const state = useSyncExternalStore(requests.subscribe, requests.getState);
  const [, rerender] = useReducer((count: number) => count + 1, 0);
  const handle = useRef<RowsHandle>(null);

  useEffect(() => requests.update(props));
  useEffect(() => () => requests.stop(), [requests]);

  const { refreshes } = state.content;
  useEffect(() => {
    if (props.scrollToTop && refreshes > 0) handle.current?.scrollToTop();
  }, [props.scrollToTop, refreshes]);

  useImperativeHandle(
    props.ref,
    () => {
      const refreshOnNextRender = () => {
        requests.requestOnNextRender();
        rerender();
      };
      return {
        refresh: (rows) => (rows ? requests.showRows(rows) : refreshOnNextRender()),
        handleRefresh: refreshOnNextRender,
        request: refreshOnNextRender,
        revalidate: requests.revalidate,
        scrollToTop: () => handle.current?.scrollToTop(),
        removeRows: requests.removeRows,
        handleLoadMore: () => void requests.loadMore(),
        totalCount: () => requests.getState().content.data.length,
        totalData: () => requests.getState().content.data,
      };
    },
    [requests],
  );

  // Changes whenever the screen renders, because the rows may show the screen's state. If only the list renders, the
  // function stays the same, so that the rows don't render again.
  const drawRow = useMemo(() => (item: unknown, index: number, last: boolean) => props.renderItem?.({ item, index, last }), [props]);
  return <ListView list={props} handle={handle} state={state} drawRow={drawRow} requests={requests} />;
}

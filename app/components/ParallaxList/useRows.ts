import { useCallback, useEffect, useLayoutEffect, useReducer, useState, useSyncExternalStore } from "react";
import type { ListCall } from "../paging/ListCall";
import type { RowSource } from "./ParallaxListProps";
import { RowRequests } from "./RowRequests";

/** The rows as they stand, the call that brings more, and how to start again from the first page. */
export function useRows<Call extends ListCall, Row>(list: RowSource<Call, Row>) {
  const [requests] = useState(() => new RowRequests(list));
  const { call } = requests;
  const state = useSyncExternalStore(call.subscribe, call.getState);
  const [, drawAgain] = useReducer((count: number) => count + 1, 0);
  const ask = useCallback(() => {
    requests.requestOnNextRender();
    drawAgain();
  }, [requests]);

  // Before the first picture, which would otherwise speak of an empty list.
  useLayoutEffect(() => requests.take(list));
  useEffect(() => () => call.stop(), [call]);
  return { ...state, rows: state.content, call, ask, renew: requests.renew, removeRows: requests.removeRows };
}

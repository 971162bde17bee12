import { useCallback, useEffect, useLayoutEffect, useReducer, useState, useSyncExternalStore } from "react";
import type { ListCall } from "../paging/ListCall";
import type { RowSource } from "./ParallaxListProps";
import { RowRequests } from "./RowRequests";

/** Returns the rows, the state of their call and the functions that change them. `restart` loads the list again from the first page. */
export function useRows<Call extends ListCall, Row>(list: RowSource<Call, Row>) {
  const [requests] = useState(() => new RowRequests(list));
  const { call } = requests;
  const state = useSyncExternalStore(call.subscribe, call.getState);
  const [, drawAgain] = useReducer((count: number) => count + 1, 0);
  const restart = useCallback(() => {
    requests.requestOnNextRender();
    drawAgain();
  }, [requests]);

  // A layout effect, because the list would otherwise show as empty for a moment.
  useLayoutEffect(() => requests.update(list));
  useEffect(() => () => call.stop(), [call]);
  return { ...state, rows: state.content, call, restart, revalidate: requests.revalidate, removeRows: requests.removeRows };
}

import { useEffect, useEffectEvent } from "react";
import type { AnyReply } from "@/net/answerOf";
import type { DataOf, Query, QueryState } from "@/net/Query";

/**
 * Returns a function that reloads the data of a query. `onEnd` is called after these requests and after the first one, which
 * the adviser has made, and not after automatic ones.
 */
export function useReload<Reply extends AnyReply>(query: Query<Reply>, onEnd: (state: QueryState<DataOf<Reply>>) => void) {
  const end = async (request: Promise<QueryState<DataOf<Reply>>>) => {
    const state = await request;
    onEnd(state);
    return state;
  };
  const start = useEffectEvent(() => void end(query.refresh()));
  useEffect(() => start(), []);
  return () => end(query.reload());
}

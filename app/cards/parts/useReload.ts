import { useEffect, useEffectEvent } from "react";
import type { AnyReply } from "@/net/normalizeReply";
import type { DataOf, Query, QueryState } from "@/net/Query";

/**
 * Returns a function that reloads a query. `onEnd` is called after the first request and after each call of the returned
 * function, but not after automatic reloads.
 */
export function useReload<Reply extends AnyReply>(query: Query<Reply>, onEnd: (state: QueryState<DataOf<Reply>>) => void) {
  const end = async (request: Promise<QueryState<DataOf<Reply>>>) => {
    const state = await request;
    onEnd(state);
    return state;
  };
  const start = useEffectEvent(() => void end(query.loadIfNeeded()));
  useEffect(() => start(), []);
  return () => end(query.reload());
}

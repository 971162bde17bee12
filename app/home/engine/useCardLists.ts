import { type Ref, useEffect, useImperativeHandle, useReducer, useState } from "react";
import type { ApiResult } from "@/net/call";
import { Query } from "@/net/Query";
import type { CardHandle } from "./CardFactory";

interface CardLists<Row> {
  /** The lists in the order of their loaders. After a failure, a list keeps its last rows. */
  lists: (readonly Row[])[];
  /** True until every list has had its first reply or failure. */
  isPending: boolean;
}

/** Like `useCardData`, but for several lists, each of which can fail alone. Only the loaders of the first render are used. */
export function useCardLists<Row>(ref: Ref<CardHandle> | undefined, loaders: readonly (() => Promise<ApiResult<Row[]>>)[]): CardLists<Row> {
  const [queries] = useState(() => loaders.map((load) => new Query(load)));
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  useEffect(() => {
    const stops = queries.map((query) => query.subscribe(redraw));
    return () => {
      for (const stop of stops) stop();
    };
  }, [queries]);
  useImperativeHandle(ref, () => ({ refresh: () => Promise.all(queries.map((query) => query.reload())) }));
  return { lists: queries.map(({ data }) => data ?? []), isPending: queries.some((query) => query.getState().isPending) };
}

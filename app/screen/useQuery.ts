import { useEffect, useState, useSyncExternalStore } from "react";
import type { AnyReply } from "@/net/normalizeReply";
import { Query } from "@/net/Query";

/** Loads data when the component mounts and keeps them current, see `Query`. `error` is only set if there are no data to show. */
export function useQuery<Reply extends AnyReply>(send: () => Promise<Reply>) {
  const [query] = useState(() => new Query(send));
  // This effect must come before the subscription, which sends the first request.
  useEffect(() => query.setLoader(send));
  const { data, error, isPending } = useSyncExternalStore(query.subscribe, query.getState);
  return { data, error: data === undefined ? error : undefined, isPending, retry: query.loadIfNeeded, query };
}

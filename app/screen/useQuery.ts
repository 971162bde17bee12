import { useEffect, useState, useSyncExternalStore } from "react";
import type { AnyReply } from "@/net/answerOf";
import type { CallName } from "@/net/catalogue";
import { Query } from "@/net/Query";

/** Loads data when the component mounts and keeps them current, see `Query`. There is an error only while there are no data. */
export function useQuery<Reply extends AnyReply>(send: () => Promise<Reply>, ...calls: CallName[]) {
  const [query] = useState(() => new Query(send, ...calls));
  // Before the subscription, which sends the first request.
  useEffect(() => query.sendWith(send));
  const { data, error, isPending } = useSyncExternalStore(query.subscribe, query.getState);
  return { data, error: data === undefined ? error : undefined, isPending, retry: query.refresh, query };
}

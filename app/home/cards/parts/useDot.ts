import { useEffect, useEffectEvent, useState } from "react";
import { LatestRequest } from "@/common/LatestRequest";
import { dotSourceOf, type DotValue } from "@/links/detectActionDot";

/**
 * Returns the value for a link's badge, or undefined while it is loading or if it can't be loaded. `refreshes` is the
 * number of times that the page has been refreshed. For some links, a new number reloads the value.
 */
export function useDot(link: string | undefined, refreshes = 0): DotValue {
  const [value, setValue] = useState<DotValue>();
  const [latest] = useState(() => new LatestRequest());
  const source = dotSourceOf(link);

  const load = useEffectEvent(() => {
    void latest
      .run(async () => ({ news: await source?.request() }))
      .then((reply) => {
        if (reply) setValue(reply.news);
      });
  });
  useEffect(() => {
    if (!source) return undefined;
    load();
    const stop = source.addListener(() => load());
    return () => {
      latest.cancel();
      stop();
    };
  }, [source, latest]);
  useEffect(() => {
    if (refreshes > 0 && source?.shouldRefresh) load();
  }, [refreshes, source]);
  return value;
}

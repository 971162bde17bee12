import { useEffect, useEffectEvent, useState } from "react";
import { LatestRequest } from "@/common/LatestRequest";
import { dotSourceOf, type DotValue } from "@/links/detectActionDot";

/**
 * What waits behind a link; nothing at first, and nothing when it can't be known now. `refreshes` counts how often
 * the page has been refreshed: some links are asked about again then.
 */
export function useDot(link: string | undefined, refreshes = 0): DotValue {
  const [value, setValue] = useState<DotValue>();
  const [latest] = useState(() => new LatestRequest());
  const source = dotSourceOf(link);

  const ask = useEffectEvent(() => {
    void latest
      .run(undefined, async () => ({ news: await source?.request() }))
      .then((answer) => {
        if (answer) setValue(answer.news);
      });
  });
  useEffect(() => {
    if (!source) return undefined;
    ask();
    const stop = source.addListener(() => ask());
    return () => {
      latest.cancel();
      stop();
    };
  }, [source, latest]);
  useEffect(() => {
    if (refreshes > 0 && source?.shouldRefresh) ask();
  }, [refreshes, source]);
  return value;
}

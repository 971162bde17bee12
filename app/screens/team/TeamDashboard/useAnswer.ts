import { useEffect, useEffectEvent, useState } from "react";
import { isRecord } from "@/common/isRecord";
import type { ApiResult } from "@/net/call";

interface Answer<Data> {
  isPending: boolean;
  data?: Data;
  /** The server's words where there are no data. */
  msg?: string;
}

const read = <Data extends object>({ success, data, msg }: ApiResult<Data>): Answer<Data> => ({
  isPending: false,
  ...(success && isRecord(data) ? { data } : { msg }),
});

/** Asks for a record when the component appears. A failure can be asked about again. */
export function useAnswer<Data extends object>(ask: () => Promise<ApiResult<Data>>): Answer<Data> & { retry: () => void } {
  const [answer, setAnswer] = useState<Answer<Data>>({ isPending: true });
  const begin = useEffectEvent(ask);
  useEffect(() => void begin().then((reply) => setAnswer(read(reply))), []);
  const retry = () => {
    setAnswer({ isPending: true });
    void ask().then((reply) => setAnswer(read(reply)));
  };
  return { ...answer, retry };
}

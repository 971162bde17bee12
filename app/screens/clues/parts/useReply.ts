import { useEffect, useEffectEvent, useState } from "react";
import type { LeadsReply } from "@/net/call";

interface Reply<Param> {
  /** Until there is a reply, whatever it is. */
  isPending: boolean;
  /** Nothing after a refusal, nor where the server sends null. */
  param?: Param;
  refusal?: { msg?: string };
}

/** Asks once, when the component appears. */
export function useReply<Param>(ask: () => Promise<LeadsReply<Param>>): Reply<Param> {
  const [reply, setReply] = useState<Reply<Param>>({ isPending: true });
  const begin = useEffectEvent(ask);
  useEffect(() => {
    void begin().then(({ success, param, msg }) =>
      setReply({ isPending: false, ...(success ? { param: param ?? undefined } : { refusal: { msg } }) }),
    );
  }, []);
  return reply;
}

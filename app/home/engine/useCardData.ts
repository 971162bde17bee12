import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useState } from "react";
import { onAnotherChance } from "@/common/anotherChance";
import { Latest } from "@/common/Latest";
import { answerOf, type AnyReply, type Brought } from "@/net/answerOf";
import type { ApiResult } from "@/net/call";
import type { CardHandle } from "./CardFactory";

interface CardData<Data> {
  /** What the last successful reply brought. */
  data?: Data;
  /** Until the first reply, whatever it is. */
  isPending: boolean;
}

/**
 * A card's data, asked for when the card appears and whenever its page is refreshed; the newest reply wins. A
 * failure leaves what shows, unless `onFailure` answers what to put in its place, until there is another chance.
 */
export function useCardData<Reply extends AnyReply>(
  ref: Ref<CardHandle> | undefined,
  load: () => Promise<Reply>,
  onFailure?: (msg: string | undefined, data: NonNullable<Brought<Reply>> | undefined) => NonNullable<Brought<Reply>> | void,
): CardData<NonNullable<Brought<Reply>>> & CardHandle {
  const [state, setState] = useState<CardData<NonNullable<Brought<Reply>>>>({ isPending: true });
  const [hasFailed, setHasFailed] = useState(false);
  const [latest] = useState(() => new Latest());

  const take = (reply: ApiResult<NonNullable<Brought<Reply>>> | undefined) => {
    if (!reply) return;
    setHasFailed(!reply.success);
    const data = reply.success ? reply.data : onFailure?.(reply.msg, reply.data);
    setState((before) => ({ data: reply.success ? data : (data ?? before.data), isPending: false }) as typeof before);
  };
  const ask = async (): Promise<ApiResult<NonNullable<Brought<Reply>>>> => {
    try {
      return answerOf(await load());
    } catch (error) {
      // A reply that can't be read counts as none.
      console.error(error);
      return { success: false };
    }
  };
  const refresh = () => latest.ask(undefined, ask).then(take);

  useImperativeHandle(ref, () => ({ refresh }));
  const begin = useEffectEvent(refresh);
  useEffect(() => {
    void begin();
    return () => latest.forget();
  }, [latest]);
  useEffect(() => (hasFailed ? onAnotherChance(() => void begin()) : undefined), [hasFailed]);
  return { ...state, refresh };
}

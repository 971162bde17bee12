import { useEffect, useEffectEvent, useState } from "react";
import { answerOf, type AnyReply, type Brought } from "@/net/answerOf";

interface Answer<Data> {
  /** Until there is a reply, whatever it is. */
  isPending: boolean;
  /** Nothing after a refusal, nor where the server sends null. */
  data?: Data;
  refusal?: { msg?: string };
}

function read<Reply extends AnyReply>(reply: Reply): Answer<NonNullable<Brought<Reply>>> {
  const { success, data, msg } = answerOf(reply);
  return { isPending: false, ...(success ? { data } : { refusal: { msg } }) };
}

/** Asks the server when the component appears, and once more with every `retry`. */
export function useAnswer<Reply extends AnyReply>(ask: () => Promise<Reply>) {
  const [answer, setAnswer] = useState<Answer<NonNullable<Brought<Reply>>>>({ isPending: true });
  const begin = useEffectEvent(ask);
  useEffect(() => void begin().then((reply) => setAnswer(read(reply))), []);

  const retry = () => {
    setAnswer({ isPending: true });
    void ask().then((reply) => setAnswer(read(reply)));
  };
  return { ...answer, retry };
}

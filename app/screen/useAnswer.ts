import { useEffect, useEffectEvent, useRef, useState } from "react";
import { onAnotherChance } from "@/common/anotherChance";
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

const pending = { isPending: true };

/** Asks the server when the component appears, once more with every `retry`, and after a refusal whenever there is another chance. */
export function useAnswer<Reply extends AnyReply>(ask: () => Promise<Reply>) {
  const [answer, setAnswer] = useState<Answer<NonNullable<Brought<Reply>>>>(pending);
  const isAsking = useRef(false);

  const send = async () => {
    // The press that asks again is another chance, too.
    if (isAsking.current) return;
    isAsking.current = true;
    setAnswer(pending);
    const reply = await ask();
    isAsking.current = false;
    setAnswer(read(reply));
  };
  const begin = useEffectEvent(() => void send());
  useEffect(() => begin(), []);
  const isRefused = answer.refusal !== undefined;
  useEffect(() => (isRefused ? onAnotherChance(() => begin()) : undefined), [isRefused]);
  return { ...answer, retry: () => void send() };
}

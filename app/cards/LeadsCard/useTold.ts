import { useEffect, useEffectEvent, useRef, useState } from "react";

/** Hands over what is known so far. Answers whether everything that counts could be read. */
export type Reading<Told> = (tell: (told: Partial<Told>) => void) => Promise<boolean>;

/** Reads when the card first stands, and again when asked to. What a reply doesn't bring stays as it was. */
export function useTold<Told extends object>(read: Reading<Told>, onFailure?: () => void) {
  const [told, setTold] = useState<Partial<Told>>({});
  const newest = useRef(0);

  const readAgain = async () => {
    newest.current += 1;
    const turn = newest.current;
    const isNewest = () => turn === newest.current;
    const isDone = await read((more) => isNewest() && setTold((before) => ({ ...before, ...more })));
    if (!isDone && isNewest()) onFailure?.();
  };
  const readFirst = useEffectEvent(() => void readAgain());
  useEffect(() => {
    readFirst();
    return () => void (newest.current += 1);
  }, []);
  return [told, readAgain] as const;
}

import { useEffect, useEffectEvent, useState } from "react";
import { newWave, type Flight } from "./flights";

interface Wave {
  number: number;
  flights: Flight[];
}

const BETWEEN_WAVES = 100;
const HEAVIEST = 10;
/** After this time a wave has gone, and so has a burst without a new one. */
const OVER = 1000;

/** While it fires, a wave flies every tenth of a second. */
export function useWaves(isFiring: boolean, onEnd?: () => void): Wave[] {
  const [waves, setWaves] = useState<Wave[]>([]);
  const count = waves.at(-1)?.number ?? 0;

  useEffect(() => {
    if (!isFiring) return undefined;
    let timer: ReturnType<typeof setTimeout>;
    const fire = (weight: number) => {
      const flights = newWave(weight);
      setWaves((flying) => [...flying.slice(1 - OVER / BETWEEN_WAVES), { number: (flying.at(-1)?.number ?? 0) + 1, flights }]);
      timer = setTimeout(fire, BETWEEN_WAVES, Math.min(weight + 1, HEAVIEST));
    };
    fire(0);
    return () => clearTimeout(timer);
  }, [isFiring]);

  const end = useEffectEvent(() => {
    setWaves([]);
    onEnd?.();
  });
  useEffect(() => {
    if (count === 0) return undefined;
    const timer = setTimeout(() => end(), OVER);
    return () => clearTimeout(timer);
  }, [count]);
  return waves;
}

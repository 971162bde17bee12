import { useEffect, useEffectEvent, useState } from "react";
import { newWave, type Flight } from "./flights";

interface Wave {
  number: number;
  flights: Flight[];
}

const WAVE_INTERVAL = 100;
const MAX_WEIGHT = 10;
/** The time for which a wave shows, in milliseconds. A burst ends if no new wave follows within this time. */
const WAVE_DURATION = 1000;

/** Returns the waves to draw. While `isFiring`, a new one starts every tenth of a second. */
export function useWaves(isFiring: boolean, onEnd?: () => void): Wave[] {
  const [waves, setWaves] = useState<Wave[]>([]);
  const count = waves.at(-1)?.number ?? 0;

  useEffect(() => {
    if (!isFiring) return undefined;
    let timer: ReturnType<typeof setTimeout>;
    const fire = (weight: number) => {
      const flights = newWave(weight);
      setWaves((flying) => [...flying.slice(1 - WAVE_DURATION / WAVE_INTERVAL), { number: (flying.at(-1)?.number ?? 0) + 1, flights }]);
      timer = setTimeout(fire, WAVE_INTERVAL, Math.min(weight + 1, MAX_WEIGHT));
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
    const timer = setTimeout(() => end(), WAVE_DURATION);
    return () => clearTimeout(timer);
  }, [count]);
  return waves;
}

import { useRef, useState, type PointerEvent } from "react";
import type { SoundPlayer } from "@/native/SoundPlayer";
import styles from "./VideoControls.module.css";

/** A finger that has gone no further, in pixels, is only trembling. */
const SLIGHT = 3;

interface Props {
  player: SoundPlayer;
  isBarShown: boolean;
  onTap: () => void;
}

/** Lies over a video: a tap is for its bar, a drag up or down its right half makes it louder or quieter. */
export function TouchLayer({ player, isBarShown, onTap }: Props) {
  const drag = useRef({ first: 0, last: 0, isForVolume: false });
  const [volume, setVolume] = useState<number>();

  const begin = ({ currentTarget, pointerId, nativeEvent: { offsetX, offsetY } }: PointerEvent<HTMLElement>) => {
    currentTarget.setPointerCapture(pointerId);
    drag.current = { first: offsetY, last: offsetY, isForVolume: offsetX >= currentTarget.offsetWidth / 2 };
  };
  const move = ({ currentTarget, pointerId, nativeEvent: { offsetY } }: PointerEvent<HTMLElement>) => {
    if (!currentTarget.hasPointerCapture(pointerId)) return;
    const { last, isForVolume } = drag.current;
    const way = last - offsetY;
    if (Math.abs(way) <= SLIGHT) return;
    drag.current.last = offsetY;
    if (!isForVolume) return;
    const wanted = Math.min(Math.max(player.element.volume + way / currentTarget.offsetHeight, 0), 1);
    if (player.setVolume(wanted)) setVolume(wanted);
  };
  const tap = () => {
    const { first, last } = drag.current;
    if (Math.abs(last - first) < 1) onTap();
  };
  return (
    <>
      <button
        type="button"
        className={styles.touchLayer}
        aria-label="播放控制"
        aria-expanded={isBarShown}
        onPointerDown={begin}
        onPointerMove={move}
        onLostPointerCapture={() => setVolume(undefined)}
        onClick={tap}
      />
      {volume !== undefined && <output className={styles.volume}>音量 {Math.round(volume * 100)}%</output>}
    </>
  );
}

/*
 * Turns the pointer events of one button into a tap or a volume change. Pointer down captures the
 * pointer and starts a record in a ref, moves update that record, and the click afterwards reads
 * it to tell a tap from a drag. The percentage is state only during a volume drag, and it
 * disappears when the capture is lost.
 */
import { useRef, useState, type PointerEvent } from "react";
import type { SoundPlayer } from "@/native/SoundPlayer";
import styles from "./VideoControls.module.css";

/** Shorter movements, in pixels, don't count as a drag. */
const MIN_DRAG_PX = 3;

interface Props {
  player: SoundPlayer;
  isBarShown: boolean;
  onTap: () => void;
}

/** Covers a video and handles touches: a tap calls `onTap`, and a drag up or down the right half changes the volume. */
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
    const distance = last - offsetY;
    // A small move leaves `last` as it is, so slow movements add up: from 100 to 98 is ignored,
    // but at 96 the distance is 4 and counts.
    if (Math.abs(distance) <= MIN_DRAG_PX) return;
    drag.current.last = offsetY;
    if (!isForVolume) return;
    // `offsetY` grows downwards, so an upward drag gives a positive distance. 60 px up on a layer
    // 300 px high adds 0.2, and a volume of 0.9 then stops at 1.
    const newVolume = Math.min(Math.max(player.element.volume + distance / currentTarget.offsetHeight, 0), 1);
    if (player.setVolume(newVolume)) setVolume(newVolume);
  };
  const tap = () => {
    const { first, last } = drag.current;
    // `last` still equals `first` if no move exceeded `MIN_DRAG_PX`, so a slightly shaky tap
    // counts as a tap.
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

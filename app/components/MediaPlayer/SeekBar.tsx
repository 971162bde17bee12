import type { CSSProperties, PointerEvent } from "react";
import { formatTime } from "@/common/displayText";
import type { SoundPlayer } from "@/native/SoundPlayer";
import styles from "./SeekBar.module.css";

interface Props {
  player: SoundPlayer;
  position: number;
  duration: number;
  className?: string;
}

/**
 * Moves through a recording. In a player that lies on its side only a captured pointer's offset tells where the
 * finger is along the bar; the ready control, which is for keys and the screen reader, would look elsewhere.
 */
export function SeekBar({ player, position, duration, className = "" }: Props) {
  const secondAt = ({ currentTarget, nativeEvent }: PointerEvent<HTMLElement>) =>
    Math.min(Math.max(nativeEvent.offsetX / currentTarget.offsetWidth, 0), 1) * duration;
  const isHeld = ({ currentTarget, pointerId }: PointerEvent) => currentTarget.hasPointerCapture(pointerId);

  const take = (event: PointerEvent<HTMLElement>) => {
    if (duration === 0) return;
    event.currentTarget.setPointerCapture(event.pointerId);
    player.startScrubbing(secondAt(event));
  };
  return (
    <div
      className={`${styles.bar} ${className}`}
      style={{ "--part": duration && position / duration } as CSSProperties}
      onPointerDown={take}
      onPointerMove={(event) => isHeld(event) && player.startScrubbing(secondAt(event))}
      onPointerUp={(event) => isHeld(event) && player.endScrubbing(secondAt(event))}
      onPointerCancel={(event) => isHeld(event) && player.endScrubbing(position)}
    >
      <input
        type="range"
        aria-label="播放进度"
        aria-valuetext={formatTime(position)}
        max={Math.floor(duration)}
        value={Math.floor(position)}
        disabled={duration === 0}
        onChange={({ target }) => player.endScrubbing(Number(target.value))}
      />
    </div>
  );
}

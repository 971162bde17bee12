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
 * Shows the position and changes it. A drag is measured by the pointer's offset within the bar, which is correct even if CSS
 * rotates the full-screen player. The range input is only for keys and screen readers.
 */
export function SeekBar({ player, position, duration, className = "" }: Props) {
  const secondAt = ({ currentTarget, nativeEvent }: PointerEvent<HTMLElement>) =>
    Math.min(Math.max(nativeEvent.offsetX / currentTarget.offsetWidth, 0), 1) * duration;
  const isDragging = ({ currentTarget, pointerId }: PointerEvent) => currentTarget.hasPointerCapture(pointerId);

  const startDragging = (event: PointerEvent<HTMLElement>) => {
    if (duration === 0) return;
    event.currentTarget.setPointerCapture(event.pointerId);
    player.startScrubbing(secondAt(event));
  };
  return (
    <div
      className={`${styles.bar} ${className}`}
      style={{ "--part": duration && position / duration } as CSSProperties}
      onPointerDown={startDragging}
      onPointerMove={(event) => isDragging(event) && player.startScrubbing(secondAt(event))}
      onPointerUp={(event) => isDragging(event) && player.endScrubbing(secondAt(event))}
      onPointerCancel={(event) => isDragging(event) && player.endScrubbing(position)}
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

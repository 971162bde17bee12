import { formatTime } from "@/common/displayText";
import { BaseTouchable } from "@/components/baseControls/BaseTouchable";
import type { AudioControlsProps } from "./AudioControls";
import { SeekBar } from "./SeekBar";
import styles from "./AudioControls.module.css";

/** How far a recording has come, or that it can't be had. */
export function AudioProgress({ player, playback: { phase, position, duration }, onToggle }: AudioControlsProps) {
  if (phase === "failed")
    return (
      <BaseTouchable className={styles.failure} onPress={onToggle}>
        播放失败，请点击重试
      </BaseTouchable>
    );
  return (
    <div className={styles.progress}>
      <time>{formatTime(position)}</time>
      <SeekBar className={styles.seekBar} player={player} position={position} duration={duration} />
      <time>{formatTime(duration)}</time>
    </div>
  );
}

import { formatTime } from "@/common/displayText";
import { BaseTouchable } from "@/components/baseControls/BaseTouchable";
import type { Playback, SoundPlayer } from "@/native/SoundPlayer";
import { SeekBar } from "./SeekBar";
import styles from "./AudioControls.module.css";

export interface AudioProgressProps {
  player: SoundPlayer;
  playback: Playback;
  onToggle: () => void;
}

/** The seek bar with the position and the duration. If the recording can't be loaded, a retry button instead. */
export function AudioProgress({ player, playback: { phase, position, duration }, onToggle }: AudioProgressProps) {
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

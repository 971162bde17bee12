/*
 * Draws one button with the pause picture while the phase is "playing" and the play picture in any
 * other phase, and leaves the press to the caller.
 */
import { BaseTouchable } from "@/components/baseControls/BaseTouchable";
import type { Phase } from "@/native/SoundPlayer";

interface Props {
  phase: Phase;
  play: string;
  pause: string;
  className?: string;
  onPress: () => void;
}

export function PlayButton({ phase, play, pause, className, onPress }: Props) {
  const isPlaying = phase === "playing";
  return (
    <BaseTouchable className={className} aria-label={isPlaying ? "暂停" : "播放"} onPress={onPress}>
      <img src={isPlaying ? pause : play} alt="" />
    </BaseTouchable>
  );
}

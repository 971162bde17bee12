/*
 * Lays the controls over a video: a touch layer, a cover button to start or retry, and a bar with
 * the times and the seek bar. The playback comes in through the props, and presses go out through
 * the callbacks or to the player, so the visibility of the bar is the only state kept here. A tap
 * on the touch layer toggles the bar, and a timer closes it again unless a pointer rests on it.
 */
import { useEffect, useState } from "react";
import { formatTime } from "@/common/displayText";
import { image } from "@/common/image";
import { BaseTouchable } from "@/components/baseControls/BaseTouchable";
import { notifyLayerChange } from "@/native/accidentalTaps";
import type { Playback, SoundPlayer } from "@/native/SoundPlayer";
import { PlayButton } from "./PlayButton";
import { SeekBar } from "./SeekBar";
import { TouchLayer } from "./TouchLayer";
import styles from "./VideoControls.module.css";

const { start, pause, fullScreen, smallScreen } = image.college.video;
const BAR_TIMEOUT_MS = 5000;

interface Props {
  player: SoundPlayer;
  playback: Playback;
  /**
   * Affects only the cover that starts the video. The retry cover appears after a failure even if
   * this is false.
   */
  canStart: boolean;
  isUpright: boolean;
  isFullScreen: boolean;
  onToggle: () => void;
  onFullScreen: () => void;
}

export function VideoControls(props: Props) {
  const { player, playback, canStart, isUpright, isFullScreen, onToggle, onFullScreen } = props;
  const { phase, position, duration } = playback;
  const [isBarOpen, setIsBarOpen] = useState(false);
  /** True while a finger or a mouse is on the bar, which keeps it visible. */
  const [isBarTouched, setIsBarTouched] = useState(false);

  useEffect(() => {
    // The effect runs again when either value changes, so a pointer that leaves the bar starts the
    // full `BAR_TIMEOUT_MS` anew. The cleanup stops the old timer, which could otherwise close a
    // bar that was just touched or reopened.
    if (!isBarOpen || isBarTouched) return undefined;
    const timer = setTimeout(() => setIsBarOpen(false), BAR_TIMEOUT_MS);
    return () => clearTimeout(timer);
  }, [isBarOpen, isBarTouched]);

  const toggleBar = () => {
    // Taps don't change `isBarOpen` while the video is starting, so the bar doesn't pop up or
    // vanish because of a tap made during that phase.
    if (phase === "starting") return;
    notifyLayerChange();
    setIsBarOpen(!isBarOpen);
  };
  // "resting", "starting", "ended" and "failed" all count as not begun. In full screen the bar
  // therefore shows in these phases even if `isBarOpen` is false, and once the phase is "playing"
  // or "paused", `isBarOpen` alone decides.
  const hasBegun = phase === "playing" || phase === "paused";
  // On some phones only the bar can close the full screen, so it also shows while a video is loading or has failed.
  const isBarShown = isBarOpen || (isFullScreen && !hasBegun);
  return (
    <>
      <TouchLayer player={player} isBarShown={isBarShown} onTap={toggleBar} />
      {canStart && (phase === "resting" || phase === "ended") && (
        <BaseTouchable className={styles.cover} aria-label="播放" onPress={onToggle}>
          <img src={image.college.detail.playerStart} alt="" />
        </BaseTouchable>
      )}
      {phase === "failed" && (
        <BaseTouchable className={`${styles.cover} ${styles.failed}`} onPress={onToggle}>
          播放失败，请点击重试
        </BaseTouchable>
      )}
      {isBarShown && (
        <div
          className={`${styles.bar} ${isUpright ? styles.upright : ""}`}
          onPointerEnter={() => setIsBarTouched(true)}
          onPointerLeave={() => setIsBarTouched(false)}
        >
          <PlayButton className={styles.play} phase={phase} play={start} pause={pause} onPress={onToggle} />
          <time>{formatTime(position)}</time>
          <SeekBar className={styles.seekBar} player={player} position={position} duration={duration} />
          <time>{formatTime(duration)}</time>
          <BaseTouchable className={styles.fullScreen} aria-label={isFullScreen ? "退出全屏" : "全屏"} onPress={onFullScreen}>
            <img src={isFullScreen ? smallScreen : fullScreen} alt="" />
          </BaseTouchable>
        </div>
      )}
    </>
  );
}

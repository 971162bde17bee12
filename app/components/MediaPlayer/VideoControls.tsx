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
const BAR_STAYS_MS = 5000;

interface Props {
  player: SoundPlayer;
  playback: Playback;
  canStart: boolean;
  isUpright: boolean;
  isFullScreen: boolean;
  onToggle: () => void;
  onFullScreen: () => void;
}

export function VideoControls(props: Props) {
  const { player, playback, canStart, isUpright, isFullScreen, onToggle, onFullScreen } = props;
  const { phase, position, duration } = playback;
  const [isCalled, setIsCalled] = useState(false);
  /** A finger is on the bar, or a mouse. */
  const [isUsed, setIsUsed] = useState(false);

  useEffect(() => {
    if (!isCalled || isUsed) return undefined;
    const timer = setTimeout(() => setIsCalled(false), BAR_STAYS_MS);
    return () => clearTimeout(timer);
  }, [isCalled, isUsed]);

  const toggleBar = () => {
    if (phase === "starting") return;
    notifyLayerChange();
    setIsCalled(!isCalled);
  };
  const hasBegun = phase === "playing" || phase === "paused";
  // Out of a full screen the bar is the only way on some phones, and a video may never come.
  const isBarShown = isCalled || (isFullScreen && !hasBegun);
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
          onPointerEnter={() => setIsUsed(true)}
          onPointerLeave={() => setIsUsed(false)}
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

import { useSyncExternalStore } from "react";
import { BarControls } from "@/components/MediaPlayer/AudioControls";
import { LoadingView } from "@/uiKit";
import type { EducationAudio } from "../audio/EducationAudio";
import styles from "./AudioBar.module.css";

/** Functions that open the previous and the next item. Missing if there is no such item. */
export interface Steps {
  previous?: () => void;
  next?: () => void;
}

interface Props extends Steps {
  audio: EducationAudio;
}

/** The controls of the page's audio. */
export function AudioBar({ audio, previous, next }: Props) {
  const playback = useSyncExternalStore(audio.subscribe, () => audio.playback);
  const toggle = () => (playback.phase === "playing" ? audio.pause() : audio.play());
  const steps = { previous, next, canPrevious: Boolean(previous), canNext: Boolean(next) };
  return (
    <section className={styles.bar} aria-label="播放器">
      <BarControls player={audio.sound} playback={playback} onToggle={toggle} {...steps} />
      {playback.isWaiting && <LoadingView isVisible size={20} style={{ position: "absolute" }} />}
    </section>
  );
}

import { useSyncExternalStore } from "react";
import { educationCover } from "@/cards/educationPictures";
import { image, asString } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import type { EducationCourse } from "@/net/records/EducationCourse";
import { Image } from "@/uiKit";
import type { EducationAudio } from "../audio/EducationAudio";
import styles from "./FloatPlayer.module.css";

interface Props {
  audio: EducationAudio;
  topic: EducationCourse;
  onOpen: (item: EducationCourse) => void;
  onToggle: () => void;
  onClose: () => void;
}

const { audioFloatClose, audioFloatPause, audioFloatPlay } = image.education;

/** The player at the bottom of a topic's catalogue. Renders nothing while there is no audio. */
export function FloatPlayer({ audio, topic, onOpen, onToggle, onClose }: Props) {
  const item = useSyncExternalStore(audio.subscribe, () => audio.course);
  const { phase, isWaiting } = useSyncExternalStore(audio.subscribe, () => audio.playback);
  if (!item) return null;
  const { isPlaying } = audio;
  const cover = educationCover({ ...item, verticalPicUrl: item.verticalPicUrl || topic.verticalPicUrl });
  return (
    <section className={styles.player} aria-label="播放器">
      <BaseTouchable className={styles.close} aria-label="关闭" onPress={onClose}>
        <img src={audioFloatClose} alt="" />
      </BaseTouchable>
      <BaseTouchable className={styles.item} onPress={() => onOpen(item)}>
        <Image className={styles.cover} source={cover} />
        <span className={styles.texts}>
          <strong data-lines={1}>{asString(item.title) || "-"}</strong>
          <span data-lines={1}>{phase === "failed" ? "播放失败，请重试" : asString(topic.title) || "-"}</span>
        </span>
      </BaseTouchable>
      <BaseTouchable className={styles.control} aria-label={isPlaying ? "暂停" : "播放"} aria-busy={isWaiting} onPress={onToggle}>
        <img src={isPlaying ? audioFloatPause : audioFloatPlay} alt="" />
      </BaseTouchable>
    </section>
  );
}

import { useSyncExternalStore } from "react";
import { image, asString } from "@/common";
import { isSameId } from "@/common/isSameId";
import { BaseTouchable } from "@/components/baseControls";
import type { DateValue } from "@/net/records/DateValue";
import type { EducationCourse } from "@/net/records/EducationCourse";
import type { EducationAudio } from "../audio/EducationAudio";
import { educationTexts } from "../parts/educationTexts";
import styles from "./Catalogue.module.css";

interface ItemActions {
  onOpen: (item: EducationCourse) => void;
  /** Plays an audio without leaving the topic. A video opens its own page. */
  onListen: (item: EducationCourse) => void;
}

interface Props extends ItemActions {
  items: EducationCourse[];
  updated?: DateValue;
  isReversed: boolean;
  audio: EducationAudio;
  onReverse: () => void;
}

const { sortReverse, sortOrder, update, duration: clock, audioListPlay } = image.education;

/** The items of a topic. The current audio is highlighted. */
export function Catalogue({ items, updated, isReversed, audio, onReverse, ...actions }: Props) {
  const currentItem = useSyncExternalStore(audio.subscribe, () => audio.course);
  return (
    <div className={styles.catalogue}>
      <div className={styles.summary}>
        {educationTexts.updatedInWords(updated)}更新 共{items.length}讲
        <BaseTouchable onPress={onReverse}>
          <img src={isReversed ? sortOrder : sortReverse} alt="" />
          {isReversed ? "正序" : "倒序"}
        </BaseTouchable>
      </div>
      {items.map((item) => (
        <Item key={item.id} item={item} isCurrent={isSameId(item.courseId, currentItem?.courseId)} {...actions} />
      ))}
    </div>
  );
}

function Item({ item, isCurrent, onOpen, onListen }: ItemActions & { item: EducationCourse; isCurrent: boolean }) {
  const title = asString(item.title) || "-";
  return (
    <div className={styles.item}>
      <BaseTouchable isRow className={styles.texts} aria-current={isCurrent} onPress={() => onOpen(item)}>
        <strong data-lines={2}>{title}</strong>
        <span className={styles.facts}>
          <img src={update} alt="" />
          {educationTexts.updated(item.courseUpdateTime)}更新
          <img src={clock} alt="" />
          {educationTexts.duration(item.duration)}
        </span>
      </BaseTouchable>
      <BaseTouchable className={styles.play} aria-label={`播放${title}`} onPress={() => onListen(item)}>
        <img src={audioListPlay} alt="" />
      </BaseTouchable>
    </div>
  );
}

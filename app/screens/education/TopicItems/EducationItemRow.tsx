import { image } from "@/common";
import { textOf } from "@/common/textOf";
import { BaseTouchable } from "@/components/baseControls";
import type { EducationCourse } from "@/net/records/EducationCourse";
import { Image } from "@/uiKit";
import { educationTexts } from "../parts/educationTexts";
import styles from "./EducationItemRow.module.css";

interface Props {
  data: EducationCourse;
  onPress: (course: EducationCourse) => void;
}

const { tagAudio, tagVideo } = image.college;
/** A topic has no length of its own. */
const kinds = { AUDIO: tagAudio, VIDEO: tagVideo, TOPIC: undefined };

/** An item of a list, with its picture lying on its side. */
export function EducationItemRow({ data, onPress }: Props) {
  const { type, picUrl, title, duration, visitCounts } = data;
  const kind = type && kinds[type];
  return (
    <BaseTouchable isRow className={styles.row} onPress={() => onPress(data)}>
      <span className={styles.picture}>
        <Image source={{ uri: picUrl }} />
        {kind && (
          <span className={styles.length}>
            <img src={kind} alt="" />
            {educationTexts.duration(duration)}
          </span>
        )}
      </span>
      <span className={styles.texts}>
        <strong data-lines={2}>{textOf(title)}</strong>
        <span>{educationTexts.visits(visitCounts)}</span>
      </span>
    </BaseTouchable>
  );
}

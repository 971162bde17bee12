/*
 * Draws a course as one pressable row with its picture, title and number of visits. Audios and
 * videos also get a tag with their length on the picture.
 */
import { asString } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import { LengthTag } from "@/components/Course/LengthTag";
import type { EducationCourse } from "@/net/records/EducationCourse";
import { Image } from "@/uiKit";
import { educationTexts } from "../parts/educationTexts";
import styles from "./EducationItemRow.module.css";

interface Props {
  data: EducationCourse;
  /**
   * Receives the same object that came in as `data`, so the caller can choose the next page by its
   * `type`.
   */
  onPress: (course: EducationCourse) => void;
}

/** An item with a landscape picture. */
export function EducationItemRow({ data, onPress }: Props) {
  // `type` decides only about the tag: "TOPIC" or a missing type leaves the picture bare.
  const { type, picUrl, title, duration, visitCounts } = data;
  return (
    <BaseTouchable isRow className={styles.row} onPress={() => onPress(data)}>
      <span className={styles.picture}>
        <Image source={{ uri: picUrl }} />
        {(type === "AUDIO" || type === "VIDEO") && (
          <LengthTag className={styles.length} isVideo={type === "VIDEO"} length={educationTexts.duration(duration)} />
        )}
      </span>
      <span className={styles.texts}>
        <strong data-lines={2}>{asString(title)}</strong>
        <span>{educationTexts.visits(visitCounts)}</span>
      </span>
    </BaseTouchable>
  );
}

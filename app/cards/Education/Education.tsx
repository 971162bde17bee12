/*
 * Renders one course as a pressable card. The cover is chosen from the whole record by
 * `educationCover`, and the speaker and the date of the last update appear if the record has them.
 * The card keeps no state; a press hands the unchanged record back to the parent.
 */
import { image, StringFormat } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import type { EducationCourse } from "@/net/records/EducationCourse";
import { Image } from "@/uiKit";
import { educationCover } from "../educationPictures";
import styles from "./Education.module.css";

interface EducationProps {
  data: EducationCourse;
  onPress: (course: EducationCourse) => void;
}

/** A course for customers, with a portrait cover. */
export function Education({ data, onPress }: EducationProps) {
  // Without `speakerName` the avatar is left out too, even if `speakerAvatar` is set. With a name
  // but no avatar, the blank one is shown.
  const { title, summary, speakerName, speakerAvatar, courseUpdateTime } = data;
  // A date in the current year comes out as "03-07", an older one as "2020-03-07". An empty result
  // hides the whole line, so that "更新" never stands alone.
  const updated = StringFormat.yearFormat(courseUpdateTime);
  return (
    <BaseTouchable className={styles.item} onPress={() => onPress(data)}>
      <Image className={styles.cover} source={educationCover(data)} />
      <span className={styles.texts}>
        {speakerName && (
          <span className={styles.speaker}>
            <Image className={styles.avatar} source={speakerAvatar ? { uri: speakerAvatar } : image.blank.avatar} />
            <span data-lines={1}>{speakerName}</span>
          </span>
        )}
        <strong data-lines={2}>{title}</strong>
        <span className={styles.summary} data-lines={2}>
          {summary}
        </span>
        {updated && (
          <span className={styles.updated}>
            <img src={image.education.update} alt="" />
            {updated}更新
          </span>
        )}
      </span>
    </BaseTouchable>
  );
}

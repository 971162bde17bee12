/*
 * Draws one course as a pressable row with the speaker's picture, the title and the first episode.
 * Missing texts become "-", and a missing picture becomes the default avatar.
 */
import { image } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import { Image } from "@/components/Image/Image";
import type { EducationCourse } from "@/net/records/EducationCourse";
import styles from "./MediaRow.module.css";

/** Who speaks about what, and what comes first. */
export function MediaRow({ item, onPress }: { item: EducationCourse; onPress: () => void }) {
  const { title, speakerAvatar, entCourseVos } = item;
  // A course without episodes leaves this undefined, which leads to the audio icon and "-" below.
  const episode = entCourseVos?.[0];
  return (
    <BaseTouchable className={styles.row} onPress={onPress}>
      <Image className={styles.speaker} source={speakerAvatar ? { uri: speakerAvatar } : image.education.defaultAvatar} />
      <span className={styles.title}>{title || "-"}</span>
      <img src={episode?.type === "VIDEO" ? image.education.video : image.education.audio} alt="" width={18} height={18} />
      <span className={styles.episode}>{episode?.title || "-"}</span>
    </BaseTouchable>
  );
}

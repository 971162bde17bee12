import { educationCover } from "@/cards/educationPictures";
import { asString } from "@/common";
import type { EducationCourse } from "@/net/records/EducationCourse";
import { Image } from "@/uiKit";
import styles from "./TopicHead.module.css";

interface Props {
  course: EducationCourse;
  /** True while `course` contains only the data that the opener has passed. */
  isLoading: boolean;
}

export const TopicHead = ({ course, isLoading }: Props) => (
  <div className={styles.head}>
    <div className={styles.cover}>{(course.verticalPicUrl || !isLoading) && <Image source={educationCover(course)} />}</div>
    <div className={styles.texts}>
      <h2 data-lines={2}>{asString(course.title)}</h2>
      <p data-lines={2}>{asString(course.speakerName)}</p>
      <p data-lines={2}>{asString(course.summary)}</p>
    </div>
  </div>
);

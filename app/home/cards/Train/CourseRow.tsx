import { collegeItemModel } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import { CourseCover } from "@/components/Course/CourseCover";
import type { Course } from "@/net/records/Course";
import styles from "./CourseRow.module.css";

interface Props {
  course: Course;
  onPress: () => void;
}

export function CourseRow({ course, onPress }: Props) {
  const { title, avatar, readNum, type } = collegeItemModel.toModel(course);
  return (
    <BaseTouchable className={styles.row} onPress={onPress}>
      <span className={styles.cover}>
        <CourseCover uri={avatar} type={type} style={{ aspectRatio: "16 / 9" }} />
      </span>
      <span className={styles.texts}>
        <strong data-lines={2}>{title}</strong>
        <span>{readNum}人已学</span>
      </span>
    </BaseTouchable>
  );
}

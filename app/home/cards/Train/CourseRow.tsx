import { collegeItemModel } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import type { Course } from "@/net/records/Course";
import { CourseCover } from "../parts/CourseCover";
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
        <CourseCover picture={avatar} type={type} />
      </span>
      <span className={styles.texts}>
        <strong data-lines={2}>{title}</strong>
        <span>{readNum}人已学</span>
      </span>
    </BaseTouchable>
  );
}

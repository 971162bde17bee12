import { courseKindOf } from "@/cards/courseKinds";
import { collegeItemModel, image } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import type { Course } from "@/net/records/Course";
import { Image } from "@/uiKit";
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
        <Image source={avatar ? { uri: avatar } : image.discovery.defaultNews} className={styles.picture} />
        <Image source={courseKindOf(type)?.icon} className={styles.kind} />
      </span>
      <span className={styles.texts}>
        <strong>{title}</strong>
        <span>{readNum}人已学</span>
      </span>
    </BaseTouchable>
  );
}

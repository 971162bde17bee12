import { courseKindOf } from "@/cards/courseKinds";
import { image } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import { Image } from "@/components/Image/Image";
import type { Course } from "@/net/records/Course";
import styles from "./CourseGrid.module.css";

interface Props {
  courses: readonly Course[];
  onPress: (course: Course) => void;
}

export const CourseGrid = ({ courses, onPress }: Props) => (
  <div className={styles.grid}>
    {courses.map((course) => (
      <CourseItem key={course.id} course={course} onPress={() => onPress(course)} />
    ))}
  </div>
);

function CourseItem({ course, onPress }: { course: Course; onPress: () => void }) {
  const { type, title, pictureUrl, summary } = course;
  return (
    <BaseTouchable className={styles.course} onPress={onPress}>
      <span className={styles.cover}>
        <Image className={styles.picture} source={pictureUrl ? { uri: pictureUrl } : image.discovery.defaultNews} />
        <Image className={styles.kind} source={courseKindOf(type)?.icon} />
      </span>
      <span className={styles.title}>{title || "-"}</span>
      <span className={styles.summary}>{summary}</span>
    </BaseTouchable>
  );
}

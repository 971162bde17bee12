import { BaseTouchable } from "@/components/baseControls";
import type { Course } from "@/net/records/Course";
import { CourseCover } from "../parts/CourseCover";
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
      <CourseCover picture={pictureUrl} type={type} />
      <span className={styles.title} data-lines={2}>
        {title || "-"}
      </span>
      <span className={styles.summary} data-lines={1}>
        {summary}
      </span>
    </BaseTouchable>
  );
}

import { BaseTouchable } from "@/components/baseControls";
import { CourseCover } from "@/components/Course/CourseCover";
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
      <CourseCover uri={pictureUrl} type={type} style={{ aspectRatio: "16 / 9" }} />
      <span className={styles.title} data-lines={2}>
        {title || "-"}
      </span>
      <span className={styles.summary} data-lines={1}>
        {summary}
      </span>
    </BaseTouchable>
  );
}

/*
 * Draws a checkbox for the whole course and, if it has several lessons, one for each lesson under
 * its section's name. It holds no state: the ticks come from the given choice, and a press hands
 * the affected parts to the parent.
 */
import { asArray } from "@/common/asArray";
import type { Course } from "@/net/records/Course";
import { checkboxState, type DownloadSelection, type Part, partsOf } from "../course/downloadSelection";
import { ChoiceBox } from "../parts/ChoiceBox";
import styles from "./CourseChoice.module.css";

interface Props {
  course: Course;
  choice: DownloadSelection;
  onPress: (parts: Part[]) => void;
}

/** Checkboxes for a course and its lessons, by section. */
export function CourseChoice({ course, choice, onPress }: Props) {
  const parts = partsOf(course);
  const box = (some: Part[]) => ({ state: checkboxState(some, choice), onPress: () => onPress(some) });
  // Matches the section's position with the lesson's chapterIndex. A part without a lesson matches
  // no section, which is why the lesson can be relied on below.
  const lessonsIn = (index: number) => parts.filter(({ lesson }) => lesson?.chapterIndex === index);
  return (
    <section className={styles.course}>
      <ChoiceBox {...box(parts)} name={course.title} isHead />
      {Boolean(Number(course.isMuti)) &&
        asArray(course.sections).map(({ sectionName }, index) => (
          <div key={index} className={styles.section}>
            <h3 data-lines={2}>{sectionName || "-"}</h3>
            {lessonsIn(index).map((part) => (
              <ChoiceBox key={part.key} {...box([part])} name={part.lesson!.className} />
            ))}
          </div>
        ))}
    </section>
  );
}

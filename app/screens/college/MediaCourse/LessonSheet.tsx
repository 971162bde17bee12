/*
 * Shows a course's lessons by section and reports the one that is pressed. Whether the sheet is
 * open and which lesson is playing is decided by the parent, so a press changes nothing here until
 * new props arrive.
 */
import { image, asArray } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import type { CourseSection } from "@/net/records/Course";
import type { Lesson } from "../course/lessons";
import styles from "./LessonSheet.module.css";

interface Props {
  sections?: CourseSection[];
  lessons: readonly Lesson[];
  /**
   * Has to be the same object as in lessons, since the rows compare by identity. An equal copy
   * would leave no lesson marked.
   */
  playing?: Lesson;
  isOpen: boolean;
  onChoose: (lesson: Lesson) => void;
  onClose: () => void;
}

/** The list of lessons, which slides up below the player. It stays open when a lesson is chosen. */
export function LessonSheet({ sections, lessons, playing, isOpen, onChoose, onClose }: Props) {
  // The closed sheet stays in the page, and inert keeps its buttons from taking focus or presses.
  // Lessons are matched to a section by its position in the array.
  return (
    <section className={styles.sheet} data-open={isOpen} inert={!isOpen}>
      <div className={styles.head}>
        <h2>选课时</h2>
        <BaseTouchable aria-label="关闭" onPress={onClose}>
          <img src={image.college.close} alt="" />
        </BaseTouchable>
      </div>
      <div className={styles.list}>
        {asArray(sections).map(({ sectionName }, chapterIndex) => (
          <section key={chapterIndex}>
            <h3 data-lines={1}>{sectionName}</h3>
            {lessons
              .filter((lesson) => lesson.chapterIndex === chapterIndex)
              .map((lesson) => (
                <LessonRow key={lesson.mediaIndex} lesson={lesson} isPlaying={lesson === playing} onChoose={onChoose} />
              ))}
          </section>
        ))}
      </div>
    </section>
  );
}

interface RowProps {
  lesson: Lesson;
  isPlaying: boolean;
  onChoose: (lesson: Lesson) => void;
}

/**
 * A debounce of 0 lets quick presses on several lessons through, so that the last one can win.
 */
const LessonRow = ({ lesson, isPlaying, onChoose }: RowProps) => (
  <BaseTouchable isRow className={styles.lesson} aria-current={isPlaying} debounceMillisecond={0} onPress={() => onChoose(lesson)}>
    <span data-lines={1}>{lesson.className}</span>
    {isPlaying && <img src={image.college.video.playingGif} alt="正在播放" />}
  </BaseTouchable>
);

/*
 * Draws one section of saved lessons under its heading. Whether a press plays or ticks a lesson is
 * left to the screen, which passes in both the handler and the state of the checkbox.
 */
import type { OfflineCourseMediaRow } from "@/storage/downloads/OfflineCourseMedia";
import type { SavedSection } from "@/storage/downloads/savedSections";
import { SelectableRow } from "../parts/SelectableRow";
import styles from "./SavedSectionBlock.module.css";

interface Props {
  section: SavedSection;
  /** Returns whether the lesson is selected, or undefined if the adviser isn't selecting lessons. */
  isChecked: (lesson: OfflineCourseMediaRow) => boolean | undefined;
  onPress: (lesson: OfflineCourseMediaRow) => void;
}

/**
 * The number comes from the section's own index, not from its position among the sections shown:
 * index 2 and mediaIndex 1 give 3.2. A lesson without a mediaIndex is numbered as the first.
 */
export const SavedSectionBlock = ({ section: { index, name, lessons }, isChecked, onPress }: Props) => (
  <section className={styles.section}>
    <h3 data-lines={2}>{name || "-"}</h3>
    {lessons.map((lesson) => (
      <SelectableRow key={lesson.serial} className={styles.lesson} isChecked={isChecked(lesson)} onPress={() => onPress(lesson)}>
        <span data-lines={2}>
          {index + 1}.{(lesson.mediaIndex ?? 0) + 1} {lesson.className}
        </span>
      </SelectableRow>
    ))}
  </section>
);

import { image } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import type { OfflineCourseMediaRow } from "@/storage/downloads/OfflineCourseMedia";
import type { SavedSection } from "@/storage/downloads/savedSections";
import styles from "./SavedSectionBlock.module.css";

interface Props {
  section: SavedSection;
  /** The ids of the marked lessons, while any can be marked. */
  checked?: readonly OfflineCourseMediaRow["id"][];
  onPress: (lesson: OfflineCourseMediaRow) => void;
}

export const SavedSectionBlock = ({ section: { index, name, lessons }, checked, onPress }: Props) => (
  <section className={styles.section}>
    <h3 data-lines={2}>{name || "-"}</h3>
    {lessons.map((lesson) => {
      const isChecked = checked?.includes(lesson.id);
      return (
        <BaseTouchable
          key={lesson.id}
          isRow
          className={styles.lesson}
          debounceMillisecond={checked && 0}
          onPress={() => onPress(lesson)}
          {...(checked && { role: "checkbox", "aria-checked": isChecked })}
        >
          {checked && <img src={isChecked ? image.icon.check : image.icon.uncheck} alt="" />}
          <span data-lines={2}>
            {index + 1}.{(lesson.mediaIndex ?? 0) + 1} {lesson.className}
          </span>
        </BaseTouchable>
      );
    })}
  </section>
);

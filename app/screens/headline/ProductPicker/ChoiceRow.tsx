import { image } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import type { Choice } from "./Choice";
import styles from "./ChoiceRow.module.css";

interface ChoiceRowProps {
  choice: Choice;
  isChecked: boolean;
  /** Always selected. */
  isLocked: boolean;
  onPress: () => void;
}

export function ChoiceRow({ choice: { name, note }, isChecked, isLocked, onPress }: ChoiceRowProps) {
  // Not the checkbox of the kit, because that would tick itself even if the limit is reached.
  const checkbox = { role: "checkbox", "aria-checked": isChecked };
  return (
    <BaseTouchable
      {...checkbox}
      isRow
      disabled={isLocked}
      debounceMillisecond={0}
      className={`${styles.row} ${note ? styles.high : ""}`}
      onPress={onPress}
    >
      <img src={isChecked ? image.icon.check : image.icon.uncheck} alt="" />
      <span className={styles.text}>
        <span>{name || "-"}</span>
        {note && <small>{note}</small>}
      </span>
    </BaseTouchable>
  );
}

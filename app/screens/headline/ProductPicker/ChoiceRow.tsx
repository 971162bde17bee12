import { image } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import type { Choice } from "./Choice";
import styles from "./ChoiceRow.module.css";

interface ChoiceRowProps {
  choice: Choice;
  isTicked: boolean;
  /** Always selected. */
  isLocked: boolean;
  onPress: () => void;
}

export function ChoiceRow({ choice: { name, note }, isTicked, isLocked, onPress }: ChoiceRowProps) {
  // The kit's checkbox would also tick itself when the limit is reached.
  const checkbox = { role: "checkbox", "aria-checked": isTicked };
  return (
    <BaseTouchable
      {...checkbox}
      isRow
      disabled={isLocked}
      debounceMillisecond={0}
      className={`${styles.row} ${note ? styles.high : ""}`}
      onPress={onPress}
    >
      <img src={isTicked ? image.icon.check : image.icon.uncheck} alt="" />
      <span className={styles.text}>
        <span>{name || "-"}</span>
        {note && <small>{note}</small>}
      </span>
    </BaseTouchable>
  );
}

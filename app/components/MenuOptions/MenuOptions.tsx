import { BaseTouchable } from "../baseControls/BaseTouchable";
import styles from "./MenuOptions.module.css";

interface Props {
  /** Announced by screen readers. */
  label: string;
  names: readonly string[];
  /** The index of the selected row. None is marked for any other value, such as -1. */
  chosen?: number;
  /** The icon of the selected row. */
  mark: string;
  className?: string;
  onChoose: (index: number) => void;
}

/** The rows of a menu with a single choice. */
export const MenuOptions = ({ label, names, chosen, mark, className, onChoose }: Props) => (
  <div role="menu" aria-label={label} className={className}>
    {names.map((name, index) => (
      <BaseTouchable
        key={index}
        isRow
        role="menuitemradio"
        aria-checked={index === chosen}
        className={styles.option}
        onPress={() => onChoose(index)}
      >
        {name}
        {index === chosen && <img src={mark} alt="" />}
      </BaseTouchable>
    ))}
  </div>
);

import { BaseTouchable } from "../baseControls/BaseTouchable";
import styles from "./MenuOptions.module.css";

interface Props {
  /** Read out when it opens. */
  label: string;
  names: readonly string[];
  /** The position of the one that holds; anything else marks none. */
  chosen?: number;
  /** The picture that marks it. */
  mark: string;
  className?: string;
  onChoose: (index: number) => void;
}

/** The rows of a menu of which one holds. */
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

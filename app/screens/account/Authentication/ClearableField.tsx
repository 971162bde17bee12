import { image } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import { Input } from "@/uiKit";
import styles from "./ClearableField.module.css";

interface ClearableFieldProps {
  name: string;
  placeholder: string;
  /** The value of the HTML attribute `autocomplete`. */
  autoComplete: string;
  value: string;
  onChangeText: (text: string) => void;
}

const look = { width: "100%", height: 50, fontSize: 16 };

/** A text field with its name on the left. If it isn't empty, a button on the right clears it. */
export function ClearableField({ name, placeholder, autoComplete, value, onChangeText }: ClearableFieldProps) {
  const clear = value && (
    <BaseTouchable className={styles.clear} aria-label={`清空${name}`} onPress={() => onChangeText("")}>
      <img src={image.icon.remove} alt="" width={15} height={15} />
    </BaseTouchable>
  );
  return (
    <div className={styles.row}>
      <Input
        style={look}
        value={value}
        placeholder={placeholder}
        autoComplete={autoComplete}
        leftItem={<span className={styles.name}>{name}</span>}
        rightItem={clear}
        onChangeText={onChangeText}
      />
    </div>
  );
}

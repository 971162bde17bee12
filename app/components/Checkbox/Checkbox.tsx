import { useImperativeHandle, useState, type CSSProperties, type ReactNode, type Ref } from "react";
import { image } from "@/common";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import styles from "./Checkbox.module.css";

export interface CheckboxHandle {
  /** Shows the state without telling anybody. */
  pureChangeState(state: { checked: boolean }): void;
}

interface CheckboxProps<Value> {
  /** What the owner says counts: a press that it doesn't confirm leaves the mark as it was. Without it the box keeps its own. */
  checked?: boolean;
  /** Comes back with every change. */
  value?: Value;
  onChange?: (change: { data: Value | null; checked: boolean }) => void;
  /** False: only shows its state. */
  canTouchable?: boolean;
  style?: CSSProperties;
  children?: ReactNode;
  ref?: Ref<CheckboxHandle>;
}

export function Checkbox<Value>({ checked, value, onChange, canTouchable = true, style, children, ref }: CheckboxProps<Value>) {
  const [given, setGiven] = useState(checked);
  const [isChecked, setIsChecked] = useState(checked ?? false);
  if (checked !== given) {
    setGiven(checked);
    setIsChecked(checked ?? false);
  }
  useImperativeHandle(ref, () => ({ pureChangeState: (state) => setIsChecked(state.checked) }), []);

  const content = (
    <>
      <img src={isChecked ? image.icon.check : image.icon.uncheck} alt="" className={styles.mark} />
      {children}
    </>
  );
  const common = { role: "checkbox", "aria-checked": isChecked, className: styles.box, style };
  if (!canTouchable)
    return (
      <div {...common} aria-readonly>
        {content}
      </div>
    );

  const press = () => {
    setIsChecked(checked ?? !isChecked);
    onChange?.({ data: value ?? null, checked: !isChecked });
  };
  return (
    <BaseTouchable {...common} debounceMillisecond={0} onPress={press}>
      {content}
    </BaseTouchable>
  );
}

import { useImperativeHandle, useState, type CSSProperties, type ReactNode, type Ref } from "react";
import { image } from "@/common";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import styles from "./Checkbox.module.css";

export interface CheckboxHandle {
  /** Sets the mark without calling `onChange`. */
  pureChangeState(state: { checked: boolean }): void;
}

interface CheckboxProps<Value> {
  /**
   * If set, a press doesn't change the mark by itself: the parent must change this value. If missing, the checkbox
   * keeps its own state.
   */
  checked?: boolean;
  /** Passed to `onChange` as `data`. */
  value?: Value;
  onChange?: (change: { data: Value | null; checked: boolean }) => void;
  /** If false, the checkbox is read-only. */
  canTouchable?: boolean;
  style?: CSSProperties;
  children?: ReactNode;
  ref?: Ref<CheckboxHandle>;
}

export function Checkbox<Value>({ checked, value, onChange, canTouchable = true, style, children, ref }: CheckboxProps<Value>) {
  const [previousChecked, setPreviousChecked] = useState(checked);
  const [isChecked, setIsChecked] = useState(checked ?? false);
  if (checked !== previousChecked) {
    setPreviousChecked(checked);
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

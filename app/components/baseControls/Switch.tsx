import { useImperativeHandle, useState, type Ref } from "react";
import { BaseTouchable } from "./BaseTouchable";
import styles from "./Switch.module.css";

export interface SwitchHandle {
  /** Sets the switch without calling `onPress`. */
  toggleSwitchToValue(animated: boolean, value: boolean): void;
}

interface SwitchProps {
  value?: boolean;
  /** Called with the new value after a press. */
  onPress?: (value: boolean) => void;
  /** If true, a press only calls `onPress`. The switch moves when `value` changes. */
  followsValue?: boolean;
  disabled?: boolean;
  "aria-label"?: string;
  ref?: Ref<SwitchHandle>;
}

export function Switch({ value = false, onPress, followsValue = false, disabled, ref, "aria-label": label }: SwitchProps) {
  const [previousValue, setPreviousValue] = useState(value);
  const [isOn, setIsOn] = useState(value);
  if (value !== previousValue) {
    setPreviousValue(value);
    setIsOn(value);
  }
  useImperativeHandle(ref, () => ({ toggleSwitchToValue: (_animated, next) => setIsOn(next) }), []);

  const flip = () => {
    if (!followsValue) setIsOn(!isOn);
    onPress?.(!isOn);
  };
  return (
    <BaseTouchable
      role="switch"
      className={styles.switch}
      aria-checked={isOn}
      aria-label={label}
      disabled={disabled}
      activeOpacity={1}
      debounceMillisecond={0}
      onPress={flip}
    />
  );
}

import { useImperativeHandle, useState, type Ref } from "react";
import { BaseTouchable } from "./BaseTouchable";
import styles from "./Switch.module.css";

export interface SwitchHandle {
  /** Sets the switch from code; nobody is told. */
  toggleSwitchToValue(animated: boolean, value: boolean): void;
}

interface SwitchProps {
  value?: boolean;
  /** The user has flipped it to this value. */
  onPress?: (value: boolean) => void;
  /** The press only asks for the change: the switch moves once its value does. */
  followsValue?: boolean;
  disabled?: boolean;
  "aria-label"?: string;
  ref?: Ref<SwitchHandle>;
}

export function Switch({ value = false, onPress, followsValue = false, disabled, ref, "aria-label": label }: SwitchProps) {
  const [given, setGiven] = useState(value);
  const [isOn, setIsOn] = useState(value);
  if (value !== given) {
    setGiven(value);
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

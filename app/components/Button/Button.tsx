import { useImperativeHandle, useState, type ReactNode, type Ref } from "react";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import styles from "./Button.module.css";

export interface ButtonHandle {
  /** Decides only where the button has no `enable` of its own. */
  enable(isEnabled: boolean): void;
}

interface ButtonProps {
  ref?: Ref<ButtonHandle>;
  onPress?: () => void;
  enable?: boolean;
  /** From edge to edge. */
  full?: boolean;
  /** White, with a coloured label. */
  theme?: "light";
  /** Warns, on a light button. */
  danger?: boolean;
  textColor?: string;
  /** The ground while the button can be pressed. */
  activityColor?: string;
  icon?: ReactNode;
  height?: number;
  /** The label. */
  children?: ReactNode;
}

/** The wide button that ends a form. */
export function Button({ ref, onPress, enable, full, theme, danger, textColor, activityColor, icon, height = 44, children }: ButtonProps) {
  const [isOn, setIsOn] = useState(true);
  useImperativeHandle(ref, () => ({ enable: setIsOn }), []);

  const isEnabled = enable ?? isOn;
  const isLight = theme === "light";
  const looks = [styles.button, full && styles.full, isLight && styles.light, isLight && danger && styles.danger];
  return (
    <BaseTouchable
      className={looks.filter(Boolean).join(" ")}
      disabled={!isEnabled}
      style={{ height, color: textColor, background: isEnabled && !isLight ? activityColor : undefined }}
      onPress={() => onPress?.()}
    >
      {icon}
      <span>{children}</span>
    </BaseTouchable>
  );
}

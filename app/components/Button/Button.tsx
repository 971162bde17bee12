import { useImperativeHandle, useState, type ReactNode, type Ref } from "react";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import styles from "./Button.module.css";

export interface ButtonHandle {
  /** Ignored if the `enable` property is set. */
  enable(isEnabled: boolean): void;
}

interface ButtonProps {
  ref?: Ref<ButtonHandle>;
  onPress?: () => void;
  enable?: boolean;
  /** Fills the width of its parent, without a margin. */
  full?: boolean;
  /** White with a coloured label. */
  theme?: "light";
  /** Shows the label of a light button in the warning colour. */
  danger?: boolean;
  textColor?: string;
  /** Background colour while the button is enabled. Light buttons ignore it. */
  activityColor?: string;
  icon?: ReactNode;
  height?: number;
  children?: ReactNode;
}

/** The wide button at the end of a form. */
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

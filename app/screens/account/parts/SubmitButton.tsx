import { BaseTouchable } from "@/components/baseControls";
import styles from "./SubmitButton.module.css";

interface SubmitButtonProps {
  /** Only changes the colour. The button can always be pressed, so that the form can say what is missing. */
  enable: boolean;
  onPress: () => void;
  children: string;
}

/** The submit button of a form before the sign-in. It doesn't ignore double taps, so the form has to prevent double submits. */
export function SubmitButton({ enable, onPress, children }: SubmitButtonProps) {
  return (
    <BaseTouchable className={styles.button} data-enabled={enable} debounceMillisecond={0} onPress={onPress}>
      {children}
    </BaseTouchable>
  );
}

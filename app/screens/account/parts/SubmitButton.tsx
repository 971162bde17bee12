import { BaseTouchable } from "@/components/baseControls";
import styles from "./SubmitButton.module.css";

interface SubmitButtonProps {
  /** Grey otherwise. It takes presses all the same, so that the form can say what is missing. */
  enable: boolean;
  onPress: () => void;
  children: string;
}

/** Ends a form before the sign-in. The form itself sees to it that it is sent once. */
export function SubmitButton({ enable, onPress, children }: SubmitButtonProps) {
  return (
    <BaseTouchable className={styles.button} data-enabled={enable} debounceMillisecond={0} onPress={onPress}>
      {children}
    </BaseTouchable>
  );
}

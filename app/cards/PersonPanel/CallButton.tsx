/*
 * Draws a button that hands the number to `onCall` and doesn't dial by itself. A missing number
 * leaves it out.
 */
import { image } from "@/common/image";
import { BaseTouchable } from "@/components/baseControls";
import styles from "./PersonPanel.module.css";

interface Props {
  /** Without a number, there is no button. */
  mobile: string | undefined;
  onCall: (mobile: string) => void;
}

export const CallButton = ({ mobile, onCall }: Props) =>
  mobile && (
    <BaseTouchable className={styles.call} aria-label="拨打电话" onPress={() => onCall(mobile)}>
      <img src={image.team.phone} alt="" />
    </BaseTouchable>
  );

import { useRef } from "react";
import { screenPictures } from "@/common/images/screenPictures";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import { TWO_QUICK_TAPS } from "../baseControls/usePressGate";
import { InputItem } from "./InputItem";
import styles from "./SendTools.module.css";

interface Props {
  /** There is something to send. */
  canSend: boolean;
  onSend: () => void;
  onAddClick?: () => void;
  onEmotionsClick?: () => void;
}

/** Right of a chat's text field. */
export function SendTools({ canSend, onSend, onAddClick, onEmotionsClick }: Props) {
  const sentAt = useRef(-Infinity);
  const send = () => {
    sentAt.current = performance.now();
    onSend();
  };
  // It takes the place where the second of two quick taps on 发送 comes down.
  const add = () => performance.now() - sentAt.current >= TWO_QUICK_TAPS && onAddClick?.();
  return (
    <div className={styles.tools}>
      <InputItem name="表情" source={screenPictures.chat.emotion} onPress={onEmotionsClick} />
      {canSend ? (
        // The field keeps the focus, or the keyboard would go down after every message.
        <BaseTouchable className={styles.send} onMouseDown={(event) => event.preventDefault()} debounceMillisecond={0} onPress={send}>
          {" 发送 "}
        </BaseTouchable>
      ) : (
        <InputItem name="更多" source={screenPictures.chat.add} onPress={add} />
      )}
    </div>
  );
}

import { useRef } from "react";
import { screenPictures } from "@/common/images/screenPictures";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import { DOUBLE_TAP_MS } from "../baseControls/usePressGate";
import { InputItem } from "./InputItem";
import styles from "./SendTools.module.css";

interface Props {
  canSend: boolean;
  onSend: () => void;
  onAddClick?: () => void;
  onEmotionsClick?: () => void;
}

/** The buttons to the right of a chat's text field. */
export function SendTools({ canSend, onSend, onAddClick, onEmotionsClick }: Props) {
  const sentAt = useRef(-Infinity);
  const send = () => {
    sentAt.current = performance.now();
    onSend();
  };
  // 更多 takes the place of 发送 after a message was sent. Presses just after that are ignored, because they are the second
  // tap of a double tap on 发送.
  const add = () => performance.now() - sentAt.current >= DOUBLE_TAP_MS && onAddClick?.();
  return (
    <div className={styles.tools}>
      <InputItem name="表情" source={screenPictures.chat.emotion} onPress={onEmotionsClick} />
      {canSend ? (
        // Keeps the focus in the text field. Otherwise the keyboard would close after every message.
        <BaseTouchable className={styles.send} onMouseDown={(event) => event.preventDefault()} debounceMillisecond={0} onPress={send}>
          {" 发送 "}
        </BaseTouchable>
      ) : (
        <InputItem name="更多" source={screenPictures.chat.add} onPress={add} />
      )}
    </div>
  );
}

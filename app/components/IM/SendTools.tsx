import { screenPictures } from "@/common/images/screenPictures";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import { usePressGate } from "../baseControls/usePressGate";
import { InputItem } from "./InputItem";
import styles from "./SendTools.module.css";

interface Props {
  /** There is something to send. */
  canSend: boolean;
  onSend: () => void;
  onAddClick?: () => void;
  onEmotionsClick?: () => void;
}

const TWO_QUICK_TAPS = 400;

/** Right of a chat's text field. */
export function SendTools({ canSend, onSend, onAddClick, onEmotionsClick }: Props) {
  // Once the text is sent, another button takes the place where a second quick tap comes down.
  const pass = usePressGate(TWO_QUICK_TAPS);
  return (
    <div className={styles.tools}>
      <InputItem name="表情" source={screenPictures.chat.emotion} onPress={onEmotionsClick} />
      {canSend ? (
        // The field keeps the focus, or the keyboard would go down after every message.
        <BaseTouchable className={styles.send} onMouseDown={(event) => event.preventDefault()} onPress={() => pass() && onSend()}>
          {" 发送 "}
        </BaseTouchable>
      ) : (
        <InputItem name="更多" source={screenPictures.chat.add} onPress={() => pass() && onAddClick?.()} />
      )}
    </div>
  );
}

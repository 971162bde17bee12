import { useRef } from "react";
import { BaseTouchable } from "@/components/baseControls";
import { useCountdown } from "@/components/CaptchaButton/useCountdown";
import { Setting } from "@/uiKit";
import styles from "./SmsCodeRow.module.css";

interface SmsCodeRowProps {
  /** The text of the button that sends a code. */
  hint: string;
  /** Returns whether the code was sent. */
  send: () => Promise<boolean>;
  onChangeText: (code: string) => void;
}

const SECONDS_BETWEEN_CODES = 60;

/** A field for the code from an SMS, with a button that sends the SMS. */
export function SmsCodeRow({ hint, send, onChangeText }: SmsCodeRowProps) {
  const { left, start } = useCountdown(SECONDS_BETWEEN_CODES);
  const isSending = useRef(false);

  const press = async () => {
    if (isSending.current) return;
    isSending.current = true;
    const isSent = await send();
    isSending.current = false;
    if (isSent) start();
  };
  return (
    <Setting
      type="input"
      item={{ placeholder: "请输入验证码", keyboardType: "number-pad", autoComplete: "one-time-code" }}
      valueStyle={{ textAlign: "left" }}
      onChangeText={onChangeText}
    >
      <BaseTouchable className={styles.send} disabled={left !== undefined} onPress={press}>
        {left === undefined ? hint : `${left}s`}
      </BaseTouchable>
    </Setting>
  );
}

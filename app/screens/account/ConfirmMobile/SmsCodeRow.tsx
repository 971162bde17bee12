import { useRef } from "react";
import { BaseTouchable } from "@/components/baseControls";
import { useCountdown } from "@/components/CaptchaButton/useCountdown";
import { Setting } from "@/uiKit";
import styles from "./SmsCodeRow.module.css";

interface SmsCodeRowProps {
  /** The text that asks for a code. */
  hint: string;
  /** Answers whether the code was sent. */
  send: () => Promise<boolean>;
  onChangeText: (code: string) => void;
}

const SECONDS_BETWEEN_CODES = 60;

/** Takes the code of an SMS, and asks for one. */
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

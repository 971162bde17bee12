import { useRef } from "react";
import type { enumType } from "@/common/enumType";
import { failureText } from "@/common/failureText";
import { alert } from "@/native/dialogs/alert";
import { api } from "@/net/api";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import { useIsMounted } from "../CaptchaImage/useIsMounted";
import { useCountdown } from "./useCountdown";
import styles from "./CaptchaButton.module.css";

type CodeType = (typeof enumType.sendCodeType)[keyof typeof enumType.sendCodeType];

interface CaptchaButtonProps {
  mobile: string;
  /** What the code is for. */
  type: CodeType;
  /** Names the picture captcha beside the button. */
  uuid?: string;
  /** What was typed for that picture. */
  captCha: string;
  /** Called with whether the code was sent. If not, a new picture is needed. */
  onLoadEnd?: (isSent: boolean) => void;
  /** Smaller letters. */
  hasBlock?: boolean;
}

const SECONDS_BETWEEN_CODES = 60;

const say = (message: string) => alert("", message, [{ text: "确定" }]);

/** Sends a code to a mobile, then counts down until it can be asked for another one. */
export function CaptchaButton({ mobile, type, uuid, captCha, onLoadEnd, hasBlock = false }: CaptchaButtonProps) {
  const { left, start } = useCountdown(SECONDS_BETWEEN_CODES);
  const isThere = useIsMounted();
  const isSending = useRef(false);
  /** Each captcha is good for one SMS code. */
  const usedUuid = useRef<string>(undefined);

  const send = async () => {
    if (isSending.current) return;
    if (!mobile) return say("手机号不能为空");
    if (!captCha) return say("图文验证码不能为空");
    if (uuid !== undefined && uuid === usedUuid.current) {
      onLoadEnd?.(false);
      return say("请输入新的图文验证码");
    }
    isSending.current = true;
    const { success, msg = "" } = await api.sendCheckCode({ mobile, type, uuid, captCha });
    isSending.current = false;
    if (!isThere.current) return;
    if (success) {
      usedUuid.current = uuid;
      start();
    }
    onLoadEnd?.(success);
    if (!success) say(failureText(msg));
  };
  return (
    <BaseTouchable className={`${styles.button} ${hasBlock ? styles.small : ""}`} disabled={left !== undefined} onPress={send}>
      {left === undefined ? "发送验证码" : `${left}s`}
    </BaseTouchable>
  );
}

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
  /** The purpose of the code. */
  type: CodeType;
  /** Identifies the picture captcha beside the button. */
  uuid?: string;
  /** The characters that the user has typed for that picture. */
  captCha: string;
  /** Called after each attempt. If `isSent` is false, the picture captcha must be replaced. */
  onLoadEnd?: (isSent: boolean) => void;
  /** Uses smaller letters. */
  hasBlock?: boolean;
}

const SECONDS_BETWEEN_CODES = 60;

const showMessage = (message: string) => alert("", message, [{ text: "确定" }]);

/** Sends a verification code to a mobile number, then counts down until another one can be sent. */
export function CaptchaButton({ mobile, type, uuid, captCha, onLoadEnd, hasBlock = false }: CaptchaButtonProps) {
  const { left, start } = useCountdown(SECONDS_BETWEEN_CODES);
  const isMounted = useIsMounted();
  const isSending = useRef(false);
  /** The `uuid` of the last picture captcha for which a code was sent. Each captcha can be used only once. */
  const usedUuid = useRef<string>(undefined);

  const send = async () => {
    if (isSending.current) return;
    if (!mobile) return showMessage("手机号不能为空");
    if (!captCha) return showMessage("图文验证码不能为空");
    if (uuid !== undefined && uuid === usedUuid.current) {
      onLoadEnd?.(false);
      return showMessage("请输入新的图文验证码");
    }
    isSending.current = true;
    const { success, msg = "" } = await api.sendCheckCode({ mobile, type, uuid, captCha });
    isSending.current = false;
    if (!isMounted.current) return;
    if (success) {
      usedUuid.current = uuid;
      start();
    }
    onLoadEnd?.(success);
    if (!success) showMessage(failureText(msg));
  };
  return (
    <BaseTouchable className={`${styles.button} ${hasBlock ? styles.small : ""}`} disabled={left !== undefined} onPress={send}>
      {left === undefined ? "发送验证码" : `${left}s`}
    </BaseTouchable>
  );
}

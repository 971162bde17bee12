import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState, type CSSProperties, type Ref } from "react";
import { failureText } from "@/common/failureText";
import { alert } from "@/native/dialogs/alert";
import { api } from "@/net/api";
import type { ApiResult } from "@/net/call";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import { useIsMounted } from "./useIsMounted";
import styles from "./CaptchaImage.module.css";

/** Depending on the call, the identifier is `uuid` or `key`, and the picture is `captcha` or `image`. The picture is a PNG in Base64. */
interface CaptchaReply {
  uuid?: string;
  captcha?: string;
  key?: string;
  image?: string;
}

interface Captcha {
  uuid?: string;
  picture?: string;
}

export interface CaptchaImageHandle {
  /** Returns the identifier of the picture. */
  getUUID(): string | undefined;
  refresh(): void;
}

interface CaptchaImageProps {
  ref?: Ref<CaptchaImageHandle>;
  /** Loads a captcha. Defaults to `captchaByUuid`. */
  api?: () => Promise<ApiResult<CaptchaReply>>;
  /** Called with the identifier of every new picture. */
  onLoadEnd?: (uuid?: string) => void;
  style?: CSSProperties;
}

/** Shows a captcha from the server. A tap loads another one. */
export function CaptchaImage({ ref, api: loadCaptcha = api.captchaByUuid, onLoadEnd, style }: CaptchaImageProps) {
  const [{ uuid, picture }, setCaptcha] = useState<Captcha>({});
  const [hasFailed, setHasFailed] = useState(false);
  const isMounted = useIsMounted();
  const isLoading = useRef(false);

  const show = ({ success, msg = "", data = {} }: ApiResult<CaptchaReply>) => {
    isLoading.current = false;
    if (!isMounted.current) return;
    setHasFailed(!success);
    if (!success) return alert(failureText(msg));
    const next = { uuid: data.uuid ?? data.key, picture: data.captcha ?? data.image };
    setCaptcha(next);
    onLoadEnd?.(next.uuid);
  };
  const refresh = () => {
    if (isLoading.current) return;
    isLoading.current = true;
    void loadCaptcha().then(show);
  };
  useImperativeHandle(ref, () => ({ getUUID: () => uuid, refresh }));

  const load = useEffectEvent(refresh);
  useEffect(() => load(), []);

  return (
    <BaseTouchable className={styles.picture} style={style} aria-label="图文验证码，点击换一张" onPress={refresh}>
      {picture ? <img src={`data:image/png;base64,${picture}`} alt="" /> : hasFailed && "点击重试"}
    </BaseTouchable>
  );
}

import { useEffect, useEffectEvent, useState, type CSSProperties } from "react";
import { failureText } from "@/common/failureText";
import { alert } from "@/native/dialogs/alert";
import { api } from "@/net/api";
import { userStorage } from "@/storage/userStorage";
import { CardFace, type CardHolder } from "./CardFace";

interface BusinessCardProps {
  /** "share" adds the adviser's QR code. */
  source?: string;
  /** Shows in place of the record that the card loads. */
  user?: CardHolder;
  backgroundColor?: string;
  style?: CSSProperties;
  /** All that the card loads is there. */
  onLoad?: () => void;
}

interface Loaded {
  user?: CardHolder;
  /** The address of the QR code's picture. */
  uri?: string;
}

/** The signed-in adviser's card. It stays empty until all that belongs on it is there. */
export function BusinessCard({ source, user, backgroundColor, style, onLoad }: BusinessCardProps) {
  const [loaded, setLoaded] = useState<Loaded>({});
  const withCode = source === "share";
  const tell = useEffectEvent(() => onLoad?.());

  useEffect(() => {
    let isThere = true;
    void loadCard(withCode).then((card) => {
      if (!isThere) return;
      if (typeof card === "string") return alert(failureText(card));
      setLoaded(card);
      tell();
    });
    return () => {
      isThere = false;
    };
  }, [withCode]);

  const holder = user ?? loaded.user;
  return (
    <div style={{ backgroundColor }}>{holder && <CardFace user={holder} uri={withCode ? loaded.uri : undefined} style={style} />}</div>
  );
}

/** What the card shows, or the server's reason why there is none. */
async function loadCard(withCode: boolean): Promise<Loaded | string> {
  const info = await api.getMyInfo({ token: await userStorage.getUserToken() });
  if (!info.success) return info.msg ?? "";
  if (!withCode) return { user: info.data };
  const code = await api.qrCodePic({});
  if (!code.success) return code.msg ?? "";
  return { user: info.data, uri: code.data && `data:image/png;base64,${code.data}` };
}

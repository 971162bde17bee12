import { useEffect, useEffectEvent, useMemo, useSyncExternalStore, type CSSProperties } from "react";
import { failureText } from "@/common/failureText";
import { alert } from "@/native/dialogs/alert";
import { api } from "@/net/api";
import type { ApiResult } from "@/net/call";
import { Query } from "@/net/Query";
import { dependsOn } from "@/net/sourceCalls";
import { userStorage } from "@/storage/userStorage";
import { CardFace, type CardHolder } from "./CardFace";

interface BusinessCardProps {
  /** "share" adds the adviser's QR code. */
  source?: string;
  /** Shown instead of the record that the card loads. */
  user?: CardHolder;
  backgroundColor?: string;
  style?: CSSProperties;
  /** Called when the record and the QR code have loaded. */
  onLoad?: () => void;
}

interface Loaded {
  user?: CardHolder;
  /** The QR code as a `data:` address. */
  uri?: string;
}

/** The signed-in adviser's card. Without `user`, it is empty until everything on it has loaded. */
export function BusinessCard({ source, user, backgroundColor, style, onLoad }: BusinessCardProps) {
  const withCode = source === "share";
  const query = useMemo(() => new Query(() => loadCard(withCode)), [withCode]);
  const { data: loaded } = useSyncExternalStore(query.subscribe, query.getState);
  const isLoaded = loaded !== undefined;
  const notify = useEffectEvent(() => onLoad?.());

  useEffect(() => {
    if (isLoaded) notify();
  }, [isLoaded]);

  // Shows the error if the first request fails. Later requests are automatic, and fail silently.
  useEffect(() => {
    let isMounted = true;
    const token = userStorage.context?.token;
    // No error shows after a sign-out, when the card remains visible for a moment.
    const isWanted = () => isMounted && userStorage.context?.token === token;
    void query.loadIfNeeded().then(({ error }) => error && isWanted() && alert(failureText(error.msg ?? "")));
    return () => {
      isMounted = false;
    };
  }, [query]);

  const holder = user ?? loaded?.user;
  return (
    <div style={{ backgroundColor }}>{holder && <CardFace user={holder} uri={withCode ? loaded?.uri : undefined} style={style} />}</div>
  );
}

async function loadCard(withCode: boolean): Promise<ApiResult<Loaded>> {
  dependsOn("getMyInfo");
  const { data: user, ...info } = await api.getMyInfo({ token: await userStorage.getUserToken() });
  if (!info.success || !withCode) return { ...info, data: { user } };
  const { data: code, ...reply } = await api.qrCodePic({});
  return { ...reply, data: { user, uri: code && `data:image/png;base64,${code}` } };
}

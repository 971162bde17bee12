/*
 * Delivers rich text to a page, either the caller's `data` or HTML loaded from an address. An
 * effect after each render sends changed values, and the returned functions let the caller send at
 * other times. Loaded text is kept, so it can be sent again without another request.
 */
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { decodeEscapes } from "@/common/decodeEscapes";
import { LatestRequest } from "@/common/LatestRequest";
import { display } from "@/native/display";
import { api } from "@/net/api";
import type { AppToPageMessage } from "./messages";
import type { PageContent } from "./shownPage";

interface Content {
  data?: PageContent;
  /** The address of a page whose HTML shows instead of `data`. */
  textUri?: string;
  isReady: boolean;
}

/** Sends content to the page, on request and whenever the values of `data` change. */
export function useContent(send: (message: AppToPageMessage) => void, { data, textUri, isReady }: Content) {
  const originText = useRef<string>(undefined);
  const [latest] = useState(() => new LatestRequest());
  const setContent = (content?: PageContent) => send({ event: "content", data: content, width: display.width });
  // The kept text comes after the spread, so it wins over a `description` in `data`.
  const resetOriginContent = () => setContent({ ...data, description: originText.current });
  const setUri = async (uri: string) => {
    const text = await latest.run(() => loadPageText(uri));
    if (text === undefined) return;
    originText.current = text;
    resetOriginContent();
  };

  // Compared as JSON, so a new object with equal values sends nothing. The first values count as
  // known, so the first render sends nothing either.
  const values = JSON.stringify(data);
  const known = useRef(values);
  const deliver = useEffectEvent(() => {
    const isNew = known.current !== values;
    known.current = values;
    if (!isReady || !isNew) return;
    if (textUri) void setUri(textUri);
    else setContent(data);
  });
  useEffect(() => deliver());

  return { setContent, resetOriginContent, setUri };
}

async function loadPageText(uri: string): Promise<string> {
  const page = await api.readArticlePage(uri);
  return page === undefined ? "<p>内容加载失败，请稍后再试</p>" : decodeEscapes(page);
}

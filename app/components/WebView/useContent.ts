import { useEffect, useEffectEvent, useRef } from "react";
import { display } from "@/native/display";
import { api } from "@/net/api";
import type { AppToPageMessage } from "./messages";
import type { PageContent } from "./shownPage";

/** Hands content to the page: when somebody asks for it, and by itself whenever `data` has other values. */
export function useContent(send: (message: AppToPageMessage) => void, data: PageContent | undefined, isReady: boolean) {
  const originText = useRef<string>(undefined);
  const setContent = (content?: PageContent) => send({ event: "content", data: content, width: display.width });
  const resetOriginContent = () => setContent({ description: originText.current });
  const setUri = async (uri: string) => {
    originText.current = await textAt(uri);
    resetOriginContent();
  };

  const values = JSON.stringify(data);
  const known = useRef(values);
  const deliver = useEffectEvent(() => {
    if (isReady && known.current !== values) setContent(data);
    known.current = values;
  });
  useEffect(() => deliver());

  return { setContent, resetOriginContent, setUri };
}

async function textAt(uri: string): Promise<string> {
  const reply = await api.getRaw(uri);
  // The deprecated function is the one that knows "%u4f60", which older articles are written with.
  return reply instanceof Response && reply.ok ? unescape(await reply.text()) : "<p>内容加载失败，请稍后再试</p>";
}

import { type Ref, useImperativeHandle } from "react";
import { useReload } from "@/cards/parts/useReload";
import type { AnyReply } from "@/net/normalizeReply";
import type { DataOf, QueryState } from "@/net/Query";
import { useQuery } from "@/screen/useQuery";
import type { CardHandle } from "./CardFactory";

interface CardData<Data> {
  /** The data of the last successful reply. */
  data?: Data;
  /** True until the first reply or failure. */
  isPending: boolean;
  refresh(): Promise<QueryState<Data>>;
}

/**
 * Loads a card's data when the card appears and when its page is refreshed, and calls `onFailure` if that fails. Outdated
 * data are also reloaded automatically, but without calling `onFailure`.
 */
export function useCardData<Reply extends AnyReply>(
  ref: Ref<CardHandle> | undefined,
  load: () => Promise<Reply>,
  onFailure?: (msg?: string) => void,
): CardData<DataOf<Reply>> {
  const { data, isPending, query } = useQuery(load);
  const refresh = useReload(query, ({ error }) => error && onFailure?.(error.msg));
  useImperativeHandle(ref, () => ({ refresh }));
  return { data, isPending, refresh };
}

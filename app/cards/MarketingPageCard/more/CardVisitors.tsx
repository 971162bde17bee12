import { useEffect, useState } from "react";
import { api } from "@/common";
import { onAnotherChance } from "@/common/anotherChance";
import { listOf } from "@/common/listOf";
import type { Page } from "@/net/records/Page";
import { once } from "@/screen/once";
import { VisitorRow } from "./VisitorRow";

interface Props {
  /** Whose visitors. */
  outId?: string;
  /** Missing until it is known. */
  likeCount?: number;
}

/** The latest who have looked at the card, how many there were, and how many like the adviser. */
export function CardVisitors({ outId, likeCount }: Props) {
  const [visitors, setVisitors] = useState<Page<{ avatar?: string }>>();

  useEffect(() => {
    if (!outId) return undefined;
    let isThere = true;
    const ask = once(async () => {
      const { success, param } = await api.getActivityWechatList(outId);
      if (isThere) setVisitors(param ?? {});
      return Boolean(success);
    });
    const stop = onAnotherChance(() => void ask());
    void ask();
    return () => {
      isThere = false;
      stop();
    };
  }, [outId]);

  const pictures = listOf(visitors?.content).map(({ avatar }) => avatar);
  return <VisitorRow total={visitors && (visitors.totalElements ?? 0)} pictures={pictures} likeCount={likeCount} />;
}

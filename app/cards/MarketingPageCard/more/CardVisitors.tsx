import { useEffect, useState } from "react";
import { api } from "@/common";
import { listOf } from "@/common/listOf";
import type { Page } from "@/net/records/Page";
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
    void api.getActivityWechatList(outId).then(({ param }) => isThere && setVisitors(param ?? {}));
    return () => void (isThere = false);
  }, [outId]);

  const pictures = listOf(visitors?.content).map(({ avatar }) => avatar);
  return <VisitorRow total={visitors && (visitors.totalElements ?? 0)} pictures={pictures} likeCount={likeCount} />;
}

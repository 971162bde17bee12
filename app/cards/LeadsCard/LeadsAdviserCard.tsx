import { useImperativeHandle } from "react";
import { useQuery } from "@/screen/useQuery";
import { DetailRows } from "../MarketingPageCard/more/DetailRows";
import { useReload } from "../parts/useReload";
import { AdviserVisitors } from "./AdviserVisitors";
import { CardFrame } from "./CardFrame";
import { detailsOf } from "./detailsOf";
import { AdviserFace } from "./faces";
import { FAILURE, type LeadsCardProps } from "./LeadsCardProps";
import { loadAdviser } from "./loaders";

/** The card of an enterprise's adviser. */
export function LeadsAdviserCard({ ref, expandBusinessCard, toast }: LeadsCardProps) {
  const { data: user, query } = useQuery(loadAdviser);
  const userUpdate = useReload(query, ({ error }) => error && toast?.(FAILURE));
  useImperativeHandle(ref, () => ({ userUpdate }));
  return (
    <CardFrame face={<AdviserFace user={user} />} visitors={<AdviserVisitors adviser={user} />} expandBusinessCard={expandBusinessCard}>
      {user && <DetailRows rows={detailsOf(user)} toast={toast} />}
    </CardFrame>
  );
}

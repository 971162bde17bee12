import { useImperativeHandle } from "react";
import { DetailRows } from "../MarketingPageCard/more/DetailRows";
import { CardFrame } from "./CardFrame";
import { detailsOf } from "./detailsOf";
import { AdviserFace } from "./faces";
import { FAILURE, type LeadsCardProps } from "./LeadsCardProps";
import { readAdviser } from "./readings";
import { useTold } from "./useTold";

/** The card of an enterprise's adviser. */
export function LeadsAdviserCard({ ref, expandBusinessCard, toast }: LeadsCardProps) {
  const [{ user, visitors }, readAgain] = useTold(readAdviser, () => toast?.(FAILURE));
  useImperativeHandle(ref, () => ({ userUpdate: () => void readAgain() }));
  return (
    <CardFrame face={<AdviserFace user={user} />} visitors={visitors} likeCount={user?.thumbsCount} expandBusinessCard={expandBusinessCard}>
      {user && <DetailRows rows={detailsOf(user)} toast={toast} />}
    </CardFrame>
  );
}

import type { ActivityHeader, VisitKind } from "@/net/records/Visitor";
import type { Share } from "../../seed/shares";
import type { Visitor } from "../../seed/visitors";

/** Describes a share in the form of the marketing service. With `visitor`, describes this visitor's visit to the share. */
export function headerOf(share: Share, type: VisitKind, visitor?: Visitor): ActivityHeader {
  const { title, realm, entityId, realmVersion, association } = share;
  return {
    type,
    title,
    respondent: { realm, entityId },
    ...(realmVersion && { field: { name: "realmVersion", value: realmVersion } }),
    ...(association && { association }),
    ...(visitor && { unionId: visitor.unionid, wechatId: String(visitor.id), wechatInfoId: String(visitor.id) }),
  };
}

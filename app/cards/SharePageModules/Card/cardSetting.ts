import { api } from "@/common";
import type { ApiResult } from "@/net/call";
import { normalizeReply } from "@/net/normalizeReply";
import type { EntityRef } from "@/net/records/EntityRef";

/** Returns true if the page for customers doesn't show the adviser's card. */
export async function loadIsCardHidden({ realm, entityId }: Required<EntityRef>): Promise<ApiResult<boolean>> {
  const { data: setting, ...reply } = normalizeReply(await api.getOwnerConfig({ action: "SHARED", entityId, realm }));
  return reply.success ? { ...reply, data: setting?.CARD === true } : reply;
}

/** Hides or shows the adviser's card on the page for customers. */
export const setCardHidden = ({ realm, entityId }: Required<EntityRef>, hide: boolean) =>
  api.postOwnerConfig({
    action: "SHARED",
    hide,
    "respondent.entityId": entityId,
    "respondent.realm": realm,
    "respondentDetail.entityId": entityId,
    "respondentDetail.realm": "CARD",
  });

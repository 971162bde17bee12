import { api } from "@/common";
import type { ApiResult } from "@/net/call";
import { normalizeReply } from "@/net/normalizeReply";
import type { EntityRef } from "@/net/records/EntityRef";

/** Returns true if the page for customers goes without the adviser's card. */
export async function loadIsCardHidden({ realm, entityId }: Required<EntityRef>): Promise<ApiResult<boolean>> {
  const { data: setting, ...reply } = normalizeReply(await api.getOwnerConfig({ action: "SHARED", entityId, realm }));
  return reply.success ? { ...reply, data: setting?.CARD === true } : reply;
}

/** Leaves the adviser's card out of the page for customers, or puts it back. */
export const setCardHidden = ({ realm, entityId }: Required<EntityRef>, hide: boolean) =>
  api.postOwnerConfig({
    action: "SHARED",
    hide,
    "respondent.entityId": entityId,
    "respondent.realm": realm,
    "respondentDetail.entityId": entityId,
    "respondentDetail.realm": "CARD",
  });

import { api } from "@/common";
import { answerOf } from "@/net/answerOf";
import type { ApiResult } from "@/net/call";
import type { EntityRef } from "@/net/records/EntityRef";

/** `CARD` is true if the page for customers goes without the adviser's card. */
export const readCardSetting = ({ realm, entityId }: Required<EntityRef>) => api.getOwnerConfig({ action: "SHARED", entityId, realm });

/** Returns whether the page for customers goes without the adviser's card. */
export async function loadHidesCard(page: Required<EntityRef>): Promise<ApiResult<boolean>> {
  const { data: setting, ...reply } = answerOf(await readCardSetting(page));
  return reply.success ? { ...reply, data: setting?.CARD === true } : reply;
}

/** Leaves the adviser's card out of the page for customers, or puts it back. Returns the new setting after a success. */
export async function hideCard({ realm, entityId }: Required<EntityRef>, hide: boolean): Promise<ApiResult<boolean>> {
  const { data: _saved, ...reply } = answerOf(
    await api.postOwnerConfig({
      action: "SHARED",
      hide,
      "respondent.entityId": entityId,
      "respondent.realm": realm,
      "respondentDetail.entityId": entityId,
      "respondentDetail.realm": "CARD",
    }),
  );
  return reply.success ? { ...reply, data: hide } : reply;
}

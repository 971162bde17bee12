import { api } from "@/common";
import { answerOf } from "@/net/answerOf";
import type { ApiResult } from "@/net/call";
import type { EntityRef } from "@/net/records/EntityRef";

/** Tells under `CARD` whether the page for customers goes without the adviser's card. */
export const readCardSetting = ({ realm, entityId }: Required<EntityRef>) => api.getOwnerConfig({ action: "SHARED", entityId, realm });

/**
 * Leaves the adviser's card out of the page for customers, or puts it back. Answers whether the page goes without it now, as
 * far as that is known: a change that got no reply may hold all the same.
 */
export async function hideCard(page: Required<EntityRef>, hide: boolean): Promise<ApiResult<boolean>> {
  const { realm, entityId } = page;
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
  if (reply.success) return { ...reply, data: hide };
  const { param } = reply.unsaved === "maybe" ? await readCardSetting(page) : {};
  return { ...reply, data: param && param.CARD === true };
}

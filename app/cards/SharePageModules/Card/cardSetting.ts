import { api } from "@/common";
import type { EntityRef } from "@/net/records/EntityRef";

/** Tells under `CARD` whether the page for customers goes without the adviser's card. */
export const readCardSetting = ({ realm, entityId }: Required<EntityRef>) => api.getOwnerConfig({ action: "SHARED", entityId, realm });

/** Leaves the adviser's card out of the page for customers, or puts it back. */
export const hideCard = ({ realm, entityId }: Required<EntityRef>, hide: boolean) =>
  api.postOwnerConfig({
    action: "SHARED",
    hide,
    "respondent.entityId": entityId,
    "respondent.realm": realm,
    "respondentDetail.entityId": entityId,
    "respondentDetail.realm": "CARD",
  });

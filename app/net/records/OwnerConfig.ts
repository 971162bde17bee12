import type { Id } from "./Id";

/** Hides or shows the adviser's card on the page of one shared content. */
export interface OwnerConfig {
  action: "SHARED";
  hide: boolean;
  "respondent.entityId": Id;
  /** "ARTICLE" or "OWNER_CONTENT". */
  "respondent.realm": string;
  "respondentDetail.entityId": Id;
  "respondentDetail.realm": "CARD";
}

import type { Realm } from "@/common/enumType/realms";
import type { Id } from "./Id";

/** A share, save or download, as the marketing service records it. The keys with dots are sent unchanged. */
export interface ShareRecord {
  type: "SHARE_CHAT" | "SHARE_MOMENTS" | "SHARE" | "DOWNLOAD";
  /** The kind of the shared content; `respondent.entityId` is its id. "MICRO_MARKETING" is the talent board. */
  "respondent.realm": Realm | "MICRO_MARKETING";
  "respondent.entityId"?: Id | null;
  /** The share id. */
  id?: string;
  title?: string;
  "association.realm"?: Realm;
  "association.entityId"?: Id;
  /** "realmVersion", with "PRODUCT_V1" or "ARTICLE_GENE_WEALTH" as its value. */
  "field.name"?: string;
  "field.value"?: string;
}

import type { Realm } from "@/common/enumType/realms";
import type { Id } from "./Id";

/** One share, save or download, as the marketing service keeps it; the keys with dots are sent as they stand. */
export interface ShareRecord {
  type: "SHARE_CHAT" | "SHARE_MOMENTS" | "SHARE" | "DOWNLOAD";
  /** What was shared, and its id. The list of talents goes by "MICRO_MARKETING". */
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

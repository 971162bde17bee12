import type { EntityRef } from "./EntityRef";
import type { NewOwnerContent } from "./OwnerContent";

/** Content that the adviser recommends on the business card or below an article. */
export interface OwnerEntry {
  id: number;
  /** "LEADS" for the business card, "ARTICLE" or "ARTICLE_INS" below a paper or an article, "OWNER_CONTENT" below a forwarded article. */
  position: string;
  entity: EntityRef;
  /** The paper or article below which the entry shows. */
  positionEntity?: EntityRef;
  /** "PRODUCT_V1" for a layout-configured product. */
  realmVersion?: string;
  /** "PUBLISHED", or "ARCHIVED" once withdrawn. */
  status?: string;
  /** Details of the content. The marketing service has them only for morning papers and forwarded articles. */
  entry?: { entity?: Partial<NewOwnerContent> };
  timeCreated?: string;
}

export interface NewOwnerEntry extends Omit<OwnerEntry, "id" | "entry" | "timeCreated"> {
  /** Sent only with an article of the enterprise, because the marketing service doesn't store these articles. */
  entry?: { entity: null };
}

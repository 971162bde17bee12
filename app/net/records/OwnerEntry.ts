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
  /** The recommended content, if the service has it. */
  entry?: { entity?: Partial<NewOwnerContent> };
  timeCreated?: string;
}

export interface NewOwnerEntry extends Omit<OwnerEntry, "id" | "entry" | "timeCreated"> {
  /** Sent for content that is stored on the platform itself. */
  entry?: { entity: null };
}

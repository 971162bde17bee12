import type { EntityRef } from "./EntityRef";
import type { NewOwnerContent } from "./OwnerContent";

/** One thing that the adviser recommends in one place. */
export interface OwnerEntry {
  id: number;
  /** "LEADS" the business card, "ARTICLE" below a paper or an article, "ARTICLE_INS", "OWNER_CONTENT" below a forwarded article. */
  position: string;
  entity: EntityRef;
  /** The paper or article that the entry hangs under. */
  positionEntity?: EntityRef;
  /** "PRODUCT_V1" for a layout-configured product. */
  realmVersion?: string;
  /** "PUBLISHED", or "ARCHIVED" once withdrawn. */
  status?: string;
  /** What the entry recommends, as far as the service knows it. */
  entry?: { entity?: Partial<NewOwnerContent> };
  timeCreated?: string;
}

export interface NewOwnerEntry extends Omit<OwnerEntry, "id" | "entry" | "timeCreated"> {
  /** Where the platform knows the content itself. */
  entry?: { entity: null };
}

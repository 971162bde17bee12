import type { enumType } from "@/common";
import type { Id } from "@/net/records/Id";
import type { PickedProduct } from "@/net/records/PickableProduct";

type Type = typeof enumType.type;

interface Picking {
  /** How many may be ticked; 1 when absent. */
  maxSelectCount?: number;
}

/** For a section of the business card. */
interface ForCard extends Picking {
  type: Type["kro" | "ins" | "business" | "activity"];
  /** What is in the section already: ids, the `no` of layout-configured products and of activities. */
  ids?: Id[];
  /** Told the section's realm once the choice is saved. */
  callback?: (realm: string) => void;
}

/** For what stands below a page to share. */
interface ForPage extends Picking {
  type: Type["morningPaper" | "forwardAssist" | "content"];
  /** The services that are attached already. */
  addIds?: readonly PickedProduct[];
  /** The paper or the article; a forwarded article has none. */
  entityId?: Id;
  /** With 0 the page may also be left without services. */
  minSelectCount?: number;
  /** Told the saved choice. */
  callback?: (picked: PickedProduct[]) => void;
}

interface ForShortVideo extends Picking {
  type: Type["shortVideo"];
  ids?: Id[];
  /** The video's id. */
  realm: Id;
  callback?: (id: Id) => void;
}

export type ProductPickerParams = ForCard | ForPage | ForShortVideo;

import type { enumType } from "@/common";
import type { Id } from "@/net/records/Id";
import type { PickedProduct } from "@/net/records/PickableProduct";

type Type = typeof enumType.type;

interface Picking {
  /** How many may be ticked; 1 when absent. */
  maxSelectCount?: number;
}

/** For a section of the business card. */
export interface ForCard extends Picking {
  type: Type["kro" | "ins" | "business" | "activity"];
  /** What is in the section already: ids, the `no` of layout-configured products and of activities. */
  ids?: readonly Id[];
}

interface PickingAttached extends Picking {
  /** The services that are attached already. */
  addIds?: readonly PickedProduct[];
  /** With 0 the page may also be left without services. An article always may. */
  minSelectCount?: number;
}

/** For what stands below a morning paper or an article. */
export interface ForPage extends PickingAttached {
  type: Type["morningPaper" | "content"];
  /** The paper or the article. */
  entityId: Id;
}

/** For what stands below the articles that the adviser forwards: one choice for all of them. */
export interface ForForwarded extends PickingAttached {
  type: Type["forwardAssist"];
  entityId?: "";
}

export interface ForShortVideo extends Picking {
  type: Type["shortVideo"];
  /** The product that the video has. */
  ids?: readonly Id[];
  /** The video's id. */
  realm: Id;
}

export type ProductPickerParams = ForCard | ForPage | ForForwarded | ForShortVideo;

import type { enumType } from "@/common";
import type { Id } from "@/net/records/Id";
import type { PickedProduct } from "@/net/records/PickableProduct";

type Type = typeof enumType.type;

interface Picking {
  /** The default is 1. */
  maxSelectCount?: number;
}

/** Parameters for picking the entries of a section of the business card. */
export interface ForCard extends Picking {
  type: Type["kro" | "ins" | "business" | "activity"];
  /** The current entries of the section. Layout-configured products and activities are identified by their `no`, all others by their id. */
  ids?: readonly Id[];
}

interface PickingAttached extends Picking {
  /** The services that are attached already. `isWithdrawn` is true if the platform has refused the service's record. */
  addIds?: readonly (PickedProduct & { name?: string; isWithdrawn?: boolean })[];
  /** If this is 0, the adviser can save an empty selection. For articles, that is always possible. */
  minSelectCount?: number;
}

/** Parameters for picking the services below a morning paper or an article. */
export interface ForPage extends PickingAttached {
  type: Type["morningPaper" | "content"];
  /** The id of the paper or the article. */
  entityId: Id;
}

/** Parameters for picking the services below the articles that the adviser forwards. All these articles have the same services. */
export interface ForForwarded extends PickingAttached {
  type: Type["forwardAssist"];
  entityId?: "";
}

export interface ForShortVideo extends Picking {
  type: Type["shortVideo"];
  /** The video's current product. */
  ids?: readonly Id[];
  /** The video's id. */
  realm: Id;
}

export type ProductPickerParams = ForCard | ForPage | ForForwarded | ForShortVideo;

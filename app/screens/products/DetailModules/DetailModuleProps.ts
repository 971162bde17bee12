import type { Id } from "@/net/records/Id";

/** One module of a product that the enterprise has laid out: a tab of its page, or a screen of its own. */
export interface DetailModuleProps {
  no: string;
  templateId: Id;
  /** The `modelId` of the layout's entry that shows the module. */
  moduleTypeId: Id;
  productName: string;
  /** 1: the adviser may send the product to customers. */
  advisorShareConfig?: number;
  showWatermark?: boolean;
}

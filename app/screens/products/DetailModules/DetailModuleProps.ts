import type { Id } from "@/net/records/Id";

/** A module of a layout-configured product. It is shown in a tab of the product's page or on a separate screen. */
export interface DetailModuleProps {
  no: string;
  templateId: Id;
  /** The `modelId` of the module's `LayoutModel`. */
  moduleTypeId: Id;
  productName: string;
  /** 1 if the adviser may share the product with customers. */
  advisorShareConfig?: number;
  showWatermark?: boolean;
}

import type { Id } from "@/net/records/Id";
import { Screen } from "@/uiKit";

export interface MarketingCopyParams {
  id: Id;
  /** 0 asks for the older form. */
  newTemplate?: number;
}

/** What the enterprise suggests to write about a product, to be changed and sent. */
export class MarketingCopy extends Screen<MarketingCopyParams> {}

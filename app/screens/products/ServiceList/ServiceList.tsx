import type { Id } from "@/net/records/Id";
import { Screen } from "@/uiKit";

export interface ServiceListParams {
  /** The tab that opens first: that of a category, or the first one of these families, values of `productFirstProperty`. */
  data?: { id?: Id; type?: number[] };
}

/** The enterprise's services, one tab for each category. */
export class ServiceList extends Screen<ServiceListParams> {}

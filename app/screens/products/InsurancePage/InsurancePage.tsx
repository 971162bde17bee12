import type { InsuranceProduct } from "@/net/records/InsuranceProduct";
import { Screen } from "@/uiKit";

export interface InsurancePageParams {
  uri: string;
  /** A value of `shareEntityType`: with `H5` the header compares and shares. */
  shareType?: number;
  /** A value of `navRouterType`: with `NONE` the arrow leaves the page's own history alone. */
  routerType?: number;
  insurance?: InsuranceProduct;
  showWatermark?: boolean;
}

/** A page of the insurance site, with what it asks of the app. */
export class InsurancePage extends Screen<InsurancePageParams> {}

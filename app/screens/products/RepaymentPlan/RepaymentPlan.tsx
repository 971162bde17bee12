import type { Id } from "@/net/records/Id";
import { Screen } from "@/uiKit";

export interface RepaymentPlanParams {
  product: { productId: Id; reservationDate: string; reservationAmount: number | string };
}

/** When a product pays back how much of a reservation. */
export class RepaymentPlan extends Screen<RepaymentPlanParams> {}

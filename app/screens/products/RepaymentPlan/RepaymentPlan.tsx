/*
 * Passes the product in the screen's parameters on to the table, which loads the repayments
 * itself. The names change on the way: `reservationDate` becomes `payDate` and `reservationAmount`
 * becomes `signAmount`, and the table sends its props under those names as the query.
 */
import type { Id } from "@/net/records/Id";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { Screen } from "@/uiKit";
import { RepaymentTable } from "./RepaymentTable";

export interface RepaymentPlanParams {
  product: { productId: Id; reservationDate: string; reservationAmount: number | string };
}

/** The dates and amounts in which a product repays a reservation. */
export class RepaymentPlan extends Screen<RepaymentPlanParams> {
  static override readonly screenOptions: ScreenOptions = { title: "回款计划", scrollEnabled: false };

  override renderBody() {
    const { productId, reservationDate, reservationAmount } = this.props.product;
    return <RepaymentTable productId={productId} payDate={reservationDate} signAmount={reservationAmount} />;
  }
}

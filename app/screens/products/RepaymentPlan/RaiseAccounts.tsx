import { dayText } from "@/common";
import type { Id } from "@/net/records/Id";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { Screen } from "@/uiKit";
import { RepaymentTable } from "./RepaymentTable";

export interface RaiseAccountsParams {
  product: { id: Id };
}

const SAMPLE = 1000;

/** The repayment plan for a sample amount that is paid today. Despite its name and title, the screen shows no accounts. */
export class RaiseAccounts extends Screen<RaiseAccountsParams> {
  static override readonly screenOptions: ScreenOptions = { title: "募集账号", scrollEnabled: false };

  readonly #today = dayText();

  override renderBody() {
    return <RepaymentTable productId={this.props.product.id} payDate={this.#today} signAmount={SAMPLE} />;
  }
}

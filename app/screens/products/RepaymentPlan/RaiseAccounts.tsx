import { useToday } from "@/components/useToday";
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

  override renderBody() {
    return <SamplePlan productId={this.props.product.id} />;
  }
}

function SamplePlan({ productId }: { productId: Id }) {
  const today = useToday();
  return <RepaymentTable key={today} productId={productId} payDate={today} signAmount={SAMPLE} />;
}

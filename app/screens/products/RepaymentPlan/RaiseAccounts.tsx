import type { Id } from "@/net/records/Id";
import { Screen } from "@/uiKit";

export interface RaiseAccountsParams {
  product: { id: Id };
}

/** The plan of a sample amount, under the title of the raise accounts. */
export class RaiseAccounts extends Screen<RaiseAccountsParams> {}

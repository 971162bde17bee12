import type { NetValue } from "@/net/records/NetValue";
import { Screen } from "@/uiKit";

export interface NetValueHistoryParams {
  netValueList: NetValue[];
}

/** All net values of a fund. */
export class NetValueHistory extends Screen<NetValueHistoryParams> {}

import { useDeferredValue } from "react";
import type { NetValue } from "@/net/records/NetValue";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { Card, Screen } from "@/uiKit";

export interface NetValueHistoryParams {
  netValueList: NetValue[];
}

/** All net values of a fund. */
export class NetValueHistory extends Screen<NetValueHistoryParams> {
  static override readonly screenOptions: ScreenOptions = { showWatermark: true };

  override renderBody() {
    return <NetValues netValues={this.props.netValueList} />;
  }
}

/** More rows than any phone shows at once. */
const SCREENFUL = 40;

function NetValues({ netValues }: { netValues: NetValue[] }) {
  // There are hundreds of rows. The screen opens with the first ones, and the others are rendered right after.
  const shown = useDeferredValue(netValues, netValues.slice(0, SCREENFUL));
  const data = shown.map(({ date, netValueStr }) => ({ date, netValueStr }));
  return <Card type="table" data={{ header: { date: "日期", netValueStr: "单位净值" }, data }} />;
}

import { api } from "@/common";
import type { Id } from "@/net/records/Id";
import type { NetValue } from "@/net/records/NetValue";
import { useQuery } from "@/screen/useQuery";
import { Card } from "@/uiKit";

interface Props {
  productId: Id;
  openHistory: (netValues: NetValue[]) => void;
}

const SHOWN = 3;
/** Shown while the values load, so that the tabs below don't move. */
const blankRows = Array.from({ length: SHOWN }, () => ({ date: "\u00A0", netValueStr: "\u00A0" }));

/** A fund's latest net values. The table is empty if they can't be loaded. */
export function LatestNetValues({ productId, openHistory }: Props) {
  const { data, isPending } = useQuery(() => api.getHistoryNetValue({ value: productId }));
  const netValues = data?.list ?? [];
  const rows = netValues.slice(0, SHOWN).map(({ date, netValueStr }) => ({ date, netValueStr }));
  return (
    <Card
      type="table"
      header={{ title: "历史净值", menu: data && { name: "更多", onPress: () => openHistory(netValues) } }}
      data={{
        header: { date: "日期", netValueStr: "单位净值" },
        data: isPending ? blankRows : rows,
        proportion: [1.2, 1],
      }}
    />
  );
}

import { api, enumType, asArray, screenName } from "@/common";
import type { ConsultFeeMonth } from "@/net/records/ConsultFee";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { Card, FlatList, HSpaceing, Screen } from "@/uiKit";
import { asTextOrNumber } from "../parts/asTextOrNumber";
import { monthText } from "../parts/dateTexts";
import { FeeTotals } from "./FeeTotals";

/** The server has all months in one reply. */
const allMonths = () => api.getCommissionList();

/** Which fees a line opens, and where a month has their sum. */
const kinds = [
  { paid: 1, sum: "commission" },
  { paid: 2, sum: "paid" },
] as const;

const amountStyle = { color: "var(--color-main)" };

/** The adviser's consulting fees, month by month. */
export class ConsultFees extends Screen {
  static override readonly frame: ScreenOptions = { scrollEnabled: false };

  #openMonth({ statisticsMonth }: ConsultFeeMonth, paid: number): void {
    const title = `${monthText(statisticsMonth)}${enumType.consult.paidEnum[paid]}费用`;
    this.pushModal(screenName.CONSULT_MONTH, { title, statisticsMonth, paid });
  }

  override renderBody() {
    return (
      <FlatList
        api={allMonths}
        formatData={({ rows }) => asArray(rows)}
        shouldLoadMore={false}
        renderPinnedHead={(fees) => <FeeTotals paid={fees?.paidCommission} earned={fees?.totalCommission} />}
        renderItem={({ item }) => this.#renderMonth(item)}
      />
    );
  }

  #renderMonth(month: ConsultFeeMonth) {
    const lines = kinds.map(({ paid, sum }) => ({
      type: "button" as const,
      name: `${enumType.consult.paidEnum[paid]}咨询服务费`,
      value: asTextOrNumber(month[sum]),
      valueStyle: amountStyle,
      onPress: () => this.#openMonth(month, paid),
    }));
    return (
      <>
        {HSpaceing}
        <Card type="info" header={{ title: monthText(month.statisticsMonth) || "-" }} data={{ data: lines }} />
      </>
    );
  }
}

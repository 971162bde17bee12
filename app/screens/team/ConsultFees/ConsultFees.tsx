/*
 * Shows a card for each month below the pinned totals, all taken from the replies of one request.
 * Each card has a button for each entry of `kinds`, which opens that month's fees.
 */
import { api, enumType, asArray, screenName } from "@/common";
import type { ConsultFeeMonth } from "@/net/records/ConsultFee";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { Card, FlatList, HSpaceing, Screen } from "@/uiKit";
import { asTextOrNumber } from "../parts/asTextOrNumber";
import { monthText } from "../parts/dateTexts";
import { FeeTotals } from "./FeeTotals";

/** The rows of a month. `paid`, a key of `paidEnum`, selects the fees that the row opens. `sum` is the field with their total. */
const kinds = [
  { paid: 1, sum: "commission" },
  { paid: 2, sum: "paid" },
] as const;

const amountStyle = { color: "var(--color-main)" };

/** Lists the adviser's consulting fees by month. */
export class ConsultFees extends Screen {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  /**
   * Month "2019-05" with `paid` 1 gives the title "2019年05月应结费用". The month is also passed on
   * unformatted, because the next screen sends it to the server.
   */
  #openMonth({ statisticsMonth }: ConsultFeeMonth, paid: number): void {
    const title = `${monthText(statisticsMonth)}${enumType.consult.paidEnum[paid]}费用`;
    this.pushModal(screenName.CONSULT_MONTH, { title, statisticsMonth, paid });
  }

  override renderBody() {
    return (
      <FlatList
        api={api.getCommissionList}
        formatData={({ rows }) => asArray(rows)}
        renderPinnedHead={(fees) => <FeeTotals paid={fees?.paidCommission} earned={fees?.totalCommission} />}
        renderItem={({ item }) => this.#renderMonth(item)}
      />
    );
  }

  #renderMonth(month: ConsultFeeMonth) {
    // `paid` has two meanings here. In `kinds` it is the key 1 or 2, whereas in a month it is the
    // field with the sum of the paid fees, which is read through `sum`.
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

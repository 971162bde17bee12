/*
 * Shows the fees or the bonuses of one month, depending on the open tab. `renderBody` picks the
 * request, the label and the card for that tab, and `#renderRows` builds the list from them. The
 * reply supplies both the rows and the pinned total. The `paid` parameter goes into the request
 * and also selects which of the reply's two totals is shown.
 */
import { createRef, type ReactNode } from "react";
import { ServiceFee } from "@/cards/cardLibrary";
import type { ServiceFeeData } from "@/cards/ServiceFee/ServiceFee";
import { api, enumType, asArray, screenName } from "@/common";
import { asString } from "@/common/outsideValues";
import type { FlatListHandle } from "@/components/FlatList/FlatList";
import type { ApiResult } from "@/net/call";
import type { ConsultFees, ConsultBonusRecord, ConsultFeeRecord } from "@/net/records/ConsultFee";
import type { DateValue } from "@/net/records/DateValue";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { FlatList, MiniBar, Screen } from "@/uiKit";
import { asTextOrNumber } from "../parts/asTextOrNumber";
import styles from "./ConsultMonth.module.css";

export interface ConsultMonthParams {
  /** The month in the server's format. */
  statisticsMonth: DateValue;
  /** A key of `paidEnum`: 1 for everything that was earned, 2 for the part of it that has been paid. */
  paid: number;
}

const EARNED = 1;
/**
 * The tabs are strings because they serve as object keys, and `#show` compares the pressed tab
 * with the state by `===`.
 */
const [FEES, BONUSES] = ["0", "1"] as const;
const tabNames = { [FEES]: "咨询服务费", [BONUSES]: "绩效" };

/** Lists the consulting fees and the bonuses that the adviser has earned in a month, each with their total. */
export class ConsultMonth extends Screen<ConsultMonthParams, { tab: string }> {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  /**
   * One ref is enough for both tabs, because only one list is mounted at a time.
   */
  readonly #list = createRef<FlatListHandle>();

  constructor(props: ConsultMonth["props"]) {
    super(props);
    // Keeps the base class's state, which a plain assignment would discard.
    this.state = { ...this.state, tab: FEES };
  }

  /**
   * Setting the same tab again would leave the list's key unchanged and mount nothing new, so the
   * open tab is refreshed through the ref instead.
   */
  #show(tab: string): void {
    if (tab === this.state.tab) this.#list.current?.refresh();
    else this.setState({ tab });
  }

  override renderBody() {
    return (
      <div className={styles.page}>
        <MiniBar data={tabNames} marginHorizontal={60} marginVertical={12} onToggle={(tab) => this.#show(tab)} />
        {this.state.tab === FEES
          ? this.#renderRows(api.getCommissionDetailList, "咨询服务费", (fee) => (
              <ServiceFee data={feeCard(fee)} onPress={() => this.pushModal(screenName.CONSULT_COMMISSION, { id: fee.id })} />
            ))
          : this.#renderRows(api.getEmpDetailList, "费用", (bonus) => (
              <ServiceFee data={bonusCard(bonus)} onPress={() => this.pushModal(screenName.CONSULT_REWARD, { rewardNo: bonus.rewardNo })} />
            ))}
      </div>
    );
  }

  /** Renders the rows of the open tab. The list has the tab as its `key`, so that it never shows rows of the other tab. */
  #renderRows<Row>(
    load: (query: ConsultMonthParams) => Promise<ApiResult<ConsultFees<Row>>>,
    sumName: string,
    renderRow: (row: Row) => ReactNode,
  ) {
    // Picks out the two query fields, because the props can hold more, such as the title that
    // `ConsultFees` passes along.
    const { statisticsMonth, paid } = this.props;
    return (
      <FlatList
        key={this.state.tab}
        ref={this.#list}
        api={load}
        param={{ statisticsMonth, paid }}
        formatData={({ rows }) => asArray(rows)}
        renderPinnedHead={(earnings) => this.#renderSum(earnings, sumName)}
        renderItem={({ item }) => renderRow(item)}
      />
    );
  }

  /**
   * Shows a dash until there is a reply. After that a missing, empty or zero sum reads "0元", so
   * the two cases stay distinct.
   */
  #renderSum(earnings: ConsultFees<unknown> | null, name: string) {
    const { paid } = this.props;
    // With totals of "61,000.00" earned and "44,000.00" paid, `paid` 1 shows the former. Any other
    // value shows the latter.
    const sum = paid === EARNED ? earnings?.totalCommission : earnings?.paidCommission;
    return (
      <div className={styles.sum}>
        <strong>{earnings ? `${asTextOrNumber(sum) || 0}元` : "-"}</strong>
        <span>
          {enumType.consult.paidEnum[paid]}
          {name}
        </span>
      </div>
    );
  }
}

/**
 * `paid` is the status of this single fee, not the screen's parameter of the same name. A list of
 * everything earned can therefore contain fees that are marked as paid.
 */
const feeCard = ({ productName, signAmountStr, commission, investor, paid }: ConsultFeeRecord): ServiceFeeData => ({
  title: asTextOrNumber(productName),
  field: {
    left: { upper: asTextOrNumber(signAmountStr), under: "签约金额" },
    center: { upper: asTextOrNumber(commission), under: "咨询服务费" },
    right: { upper: asTextOrNumber(investor), under: "投资人" },
  },
  paid,
});

/**
 * A bonus has no columns, so its amount stands in the title. Without a name, a reward of
 * "6,500.00" gives "- 6,500.00".
 */
const bonusCard = ({ rewardName, reward, paid, memo }: ConsultBonusRecord): ServiceFeeData => ({
  title: (
    <>
      {asTextOrNumber(rewardName) || "-"} <span className={styles.bonus}>{asTextOrNumber(reward)}</span>
    </>
  ),
  paid,
  memo: asString(memo),
});

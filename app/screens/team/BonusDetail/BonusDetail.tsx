/*
 * Loads one bonus by its `rewardNo` and shows its facts above its memo. Nothing is rendered here
 * until the bonus is there.
 */
import { api, asString } from "@/common";
import { HSpaceing, Screen } from "@/uiKit";
import { monthText, settleText } from "../parts/dateTexts";
import { FactCard } from "../parts/FactCard";
import styles from "./BonusDetail.module.css";

export interface BonusDetailParams {
  rewardNo: string;
}

const names = { no: "绩效编号", name: "绩效名称", amount: "金额", month: "月份", settleDate: "结算日期" };

/** Shows the adviser's bonus for a month. */
export class BonusDetail extends Screen<BonusDetailParams> {
  readonly #bonus = this.requiredQuery(() => api.getRewardDetail({ rewardNo: this.props.rewardNo }));

  override renderBody() {
    const { data: bonus } = this.#bonus;
    if (!bonus) return null;
    // The two texts must follow the spread, because later keys win. In the other order the raw
    // month and date would replace them.
    const facts = { ...bonus, month: monthText(bonus.month), settleDate: settleText(bonus.settleDate) };
    return (
      <>
        <FactCard facts={facts} names={names} />
        {HSpaceing}
        <section className={styles.memo}>
          <h2>备注</h2>
          <p>{asString(bonus.memo)}</p>
        </section>
      </>
    );
  }
}

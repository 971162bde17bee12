/*
 * Loads the bank records in a single call and lists a row for each, with the customer's name and
 * the amount held. Pressing a row turns its record into a customer target and opens that.
 */
import { api, asNumber, asString } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import { customerTarget } from "@/links/customerTarget";
import type { BankSignRecord } from "@/net/calls/bankCards";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { FlatList, HSpaceing, Screen } from "@/uiKit";
import styles from "./SignRecordBank.module.css";

/** Drops the list's page parameters, because the call has no paging. */
const getRecords = () => api.getBankSignRecord();

/** Lists the amounts that the adviser's customers have invested at the bank. */
export class SignRecordBank extends Screen {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  #open(record: BankSignRecord): void {
    // `customerTarget` gets the customer under `id`, which comes after the spread so that
    // `customerId` wins over an `id` in the record.
    this.openTarget(customerTarget({ ...record, id: record.customerId }, this.signedIn));
  }

  override renderBody() {
    return (
      <FlatList
        api={getRecords}
        shouldLoadMore={false}
        renderHeader={() => HSpaceing}
        renderItem={({ item }) => <BankRow record={item} onPress={() => this.#open(item)} />}
        empty={{ title: "暂无数据" }}
      />
    );
  }
}

const BankRow = ({ record: { customerName, investAmount }, onPress }: { record: BankSignRecord; onPress: () => void }) => (
  <BaseTouchable isRow className={styles.row} onPress={onPress}>
    <span data-lines={2}>{asString(customerName) || "-"}</span>
    <span className={styles.amount}>
      <strong>{amountText(asNumber(investAmount))}</strong>
      <small>持仓金额</small>
    </span>
  </BaseTouchable>
);

/**
 * Testing for `undefined` rather than falsiness keeps a real 0 as 0.00元; "80000" becomes 80000
 * through `asNumber` and reads 80000.00元.
 */
const amountText = (amount: number | undefined) => (amount === undefined ? "-" : `${amount.toFixed(2)}元`);

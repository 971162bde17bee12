/*
 * Renders the reservation form from a draft and its terms and keeps no state of its own. Each edit
 * goes up through a callback, and the new value comes back with the next draft. The terms decide
 * whether the repayment plan and the expected income appear, while a missing customer callback
 * turns that row into plain information.
 */
import { dayText, image } from "@/common";
import { Card, HSpaceing, Setting } from "@/uiKit";
import type { ReservationTerms } from "./reservationTerms";
import type { ReservationDraft } from "./validateReservation";
import styles from "./AppointForm.module.css";

interface Props {
  /**
   * A null memo is shown as empty text, yet stays null in the draft until something is typed.
   */
  draft: ReservationDraft & { investorName?: string; memo: string | null };
  terms: ReservationTerms;
  /** The expected income in yuan. Missing if it couldn't be loaded. */
  expectIncome?: number;
  /** Missing if the customer can't be changed. */
  onPickCustomer?: () => void;
  /**
   * Passes the text as it was typed. Turning it into a number is up to the owner of the draft.
   */
  onChangeAmount: (typed: string) => void;
  /** "YYYY-MM-DD". */
  onChangeDate: (date: string) => void;
  onShowPlan: () => void;
  onChangeMemo: (memo: string) => void;
}

const icons = image.service.detail;

/** The fields of the reservation form, and the expected income. */
export function ReservationFields({ draft, terms, expectIncome, onPickCustomer, onShowPlan, ...props }: Props) {
  const { investorId, investorName, reservationAmount, reservationDate, memo } = draft;
  // A chosen customer without a name shows as "未实名", and the placeholder appears only without an
  // id. A cleared date is reported as "". An income of 0 still shows as "0元", whereas undefined
  // gives "-" without the unit.
  return (
    <>
      <Setting
        type="selector"
        item={{ name: "姓名", icon: icons.username, value: investorId && (investorName || "未实名"), placeholder: "请选择客户" }}
        indicator={{ visible: Boolean(onPickCustomer) }}
        onPress={onPickCustomer}
      />
      <Setting
        type="input"
        item={{
          name: "预约额度",
          icon: icons.reservationMoney,
          value: reservationAmount,
          placeholder: "请输入",
          unit: terms.unit,
          keyboardType: "two-decimals",
        }}
        onChangeText={props.onChangeAmount}
      />
      <Setting
        type="date"
        isNeeded
        item={{ name: "预购日期", icon: icons.expireTime, value: reservationDate, placeholder: "请选择" }}
        onChangeDate={(date) => props.onChangeDate(date ? dayText(date) : "")}
      />
      {terms.showsPlan && <Setting type="button" item={{ name: "回款计划", icon: icons.repaymentPlan }} onPress={onShowPlan} />}
      {HSpaceing}
      <Card
        type="textarea"
        header={{ title: "备注" }}
        maxLength={50}
        data={{ value: memo ?? "", placeholder: "请输入备注" }}
        onChangeText={props.onChangeMemo}
      />
      {terms.showsIncome && (
        <p className={styles.income}>
          期待回报 <strong>{expectIncome ?? "-"}</strong>
          {expectIncome !== undefined && "元"}
        </p>
      )}
    </>
  );
}

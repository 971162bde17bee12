/*
 * Loads one fee record by its id and passes it to `FactCard` together with the Chinese labels,
 * after turning the month and the settlement date into display texts.
 */
import { api } from "@/common";
import type { Id } from "@/net/records/Id";
import { Screen } from "@/uiKit";
import { monthText, settleText } from "../parts/dateTexts";
import { FactCard } from "../parts/FactCard";

export interface FeeDetailParams {
  id: Id;
}

/**
 * The keys are spelled like the fields of the record, `statisticsMonthe` included. Renaming one
 * here alone would separate the label from its value.
 */
const names = {
  reservationNo: "预约单号",
  productName: "产品名称",
  productCategory: "产品分类",
  investor: "客户姓名",
  statisticsMonthe: "月份",
  settleDate: "结算日期",
  reservationAmount: "预约金额",
  signAmount: "实际预约金额",
  commissionRate: "咨询服务费折标系数",
  commissionGradeRate: "咨询服务费梯度系数",
  evaluateGradeRate: "考评等级/提点",
  commissionAmount: "咨询服务费",
};

/** Shows the adviser's consulting fee for a contract, with the rates that determine it. */
export class FeeDetail extends Screen<FeeDetailParams> {
  readonly #fee = this.requiredQuery(() => api.getComissionDetail({ id: this.props.id }));

  override renderBody() {
    const { data: fee } = this.#fee;
    if (!fee) return null;
    // The spread has to come first: the two texts then replace the raw values of the same name,
    // while the other fields pass through unchanged.
    const facts = { ...fee, statisticsMonthe: monthText(fee.statisticsMonthe), settleDate: settleText(fee.settleDate) };
    return <FactCard facts={facts} names={names} />;
  }
}

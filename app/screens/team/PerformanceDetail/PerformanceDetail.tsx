/*
 * Loads one performance record by the id in the screen's params and hands it to a fact card, along
 * with a table that links the record's fields to their captions.
 */
import { api } from "@/common";
import type { Id } from "@/net/records/Id";
import { Screen } from "@/uiKit";
import { FactCard } from "../parts/FactCard";

export interface PerformanceDetailParams {
  performanceId: Id;
}

/**
 * The keys are the record's field names. A caption whose key differs from its field has nothing to
 * connect it to the value.
 */
const names = {
  performanceNo: "预约单号",
  productName: "产品名称",
  productCategory: "产品分类",
  investor: "客户姓名",
  statisticsMonth: "月份",
  reservationAmount: "预约金额",
  signAmount: "实际签约金额",
  performanceRate: "业绩折标系数",
  performanceGradeRate: "业绩梯度系数",
  performanceAdjustRate: "业绩调节系数",
  performanceAmount: "业绩",
};

/** Shows how much a contract counts for the adviser's performance, with the rates that determine it. */
export class PerformanceDetail extends Screen<PerformanceDetailParams> {
  readonly #performance = this.requiredQuery(() => api.getPerformanceDetail(this.props.performanceId));

  override renderBody() {
    const { data } = this.#performance;
    return data && <FactCard facts={data} names={names} />;
  }
}

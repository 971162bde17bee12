/*
 * Samples of the investment card, alone and with a customer. Most records spread an earlier one
 * and add the fields that their state needs, so a change to the trust record reaches those that
 * build on it.
 */
import { enumType } from "@/common/enumType";
import { RecordInvest } from "../RecordInvest/RecordInvest";
import { Invest } from "./Invest";

const { P2P, TRUST_PLAN, OVERSEAS_INVEST, INSURE } = enumType.productType;
const inset = { padding: 12 };
const trust = {
  id: 1,
  no: "YY600001",
  productName: "稳盈季季鑫一号",
  categoryProperty: TRUST_PLAN,
  signAmountStr: "100万",
  term: "12个月",
};
const signed = { ...trust, performanceDate: "2026-03-05 10:00:00" };
/**
 * The category is switched together with the dates, because factsOf returns date rows only for
 * P2P.
 */
const lending = { ...signed, categoryProperty: P2P, valueDate: "2026-03-06", expiryDate: "2027-03-06" };
/**
 * The amount is shown with its own unit, and signAmount adds a row with "3600000元".
 */
const overseas = { ...signed, categoryProperty: OVERSEAS_INVEST, signAmountStr: "50", currentUnit: "万美元", signAmount: 3_600_000 };
const owner = { customerName: "王建国", mobile: "13800201001" };

export default {
  持有中: <Invest data={signed} style={inset} />,
  已结束: <Invest data={signed} isOver={1} style={inset} />,
  有还款计划: <Invest data={{ ...lending, repayPlanStatus: 1, expectedReturn: 52_000 }} style={inset} />,
  海外投资: <Invest data={overseas} style={inset} />,
  保险: <Invest data={{ ...signed, categoryProperty: INSURE }} style={inset} />,
  什么都没有: <Invest data={{ id: 2 }} style={inset} />,
  "带客户，长的产品名称": (
    <RecordInvest
      data={{ ...lending, ...owner, productName: "天维精选海外高等级企业信用债券稳健增长一号集合资产管理计划优先级份额" }}
      rStyle={inset}
    />
  ),
  "带客户，没有电话": <RecordInvest data={signed} isOver rStyle={inset} />,
};

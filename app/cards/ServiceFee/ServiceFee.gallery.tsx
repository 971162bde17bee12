/*
 * Two samples of the fee card: a settled fee with all three figures, and a bonus with a memo,
 * unsettled because `paid` is 0.
 */
import { ServiceFee } from "./ServiceFee";

const field = {
  left: { upper: "300万元", under: "签约金额" },
  center: { upper: "36,000.00", under: "咨询服务费" },
  right: { upper: "王建国", under: "投资人" },
};
const bonus = (
  <>
    季度开单奖 <span style={{ color: "var(--color-main)" }}>5,000.00</span>
  </>
);

export default {
  "咨询服务费，已结算": <ServiceFee data={{ title: "稳盈季季鑫一号", field, paid: 1 }} onPress={() => {}} />,
  绩效和说明: <ServiceFee data={{ title: bonus, paid: 0, memo: "一季度签约满五单" }} onPress={() => {}} />,
};

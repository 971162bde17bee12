import type { ServiceFeeData } from "@/cards/ServiceFee/ServiceFee";
import { asString } from "@/common/asString";
import type { ConsultBonusRecord, ConsultFeeRecord } from "@/net/records/ConsultFee";
import { asWritten } from "../parts/asWritten";
import styles from "./ConsultMonth.module.css";

export const feeCard = ({ productName, signAmountStr, commission, investor, paid }: ConsultFeeRecord): ServiceFeeData => ({
  title: asWritten(productName),
  field: {
    left: { upper: asWritten(signAmountStr), under: "签约金额" },
    center: { upper: asWritten(commission), under: "咨询服务费" },
    right: { upper: asWritten(investor), under: "投资人" },
  },
  paid,
});

export const bonusCard = ({ rewardName, reward, paid, memo }: ConsultBonusRecord): ServiceFeeData => ({
  title: (
    <>
      {asWritten(rewardName) || "-"} <span className={styles.bonus}>{asWritten(reward)}</span>
    </>
  ),
  paid,
  memo: asString(memo),
});

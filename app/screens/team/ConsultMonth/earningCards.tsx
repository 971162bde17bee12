/*
 * Converts fee and bonus records into the data of a `ServiceFee` card. A fee fills three labelled
 * columns, whereas a bonus puts its amount into the title and adds a memo. Both hand on the
 * record's own `paid` status unchanged.
 */
import type { ServiceFeeData } from "@/cards/ServiceFee/ServiceFee";
import { asString } from "@/common/asString";
import type { ConsultBonusRecord, ConsultFeeRecord } from "@/net/records/ConsultFee";
import { asTextOrNumber } from "../parts/asTextOrNumber";
import styles from "./ConsultMonth.module.css";

export const feeCard = ({ productName, signAmountStr, commission, investor, paid }: ConsultFeeRecord): ServiceFeeData => ({
  title: asTextOrNumber(productName),
  field: {
    left: { upper: asTextOrNumber(signAmountStr), under: "签约金额" },
    center: { upper: asTextOrNumber(commission), under: "咨询服务费" },
    right: { upper: asTextOrNumber(investor), under: "投资人" },
  },
  paid,
});

/**
 * The dash stands in for a missing name only. A missing amount leaves its place in the title
 * empty.
 */
export const bonusCard = ({ rewardName, reward, paid, memo }: ConsultBonusRecord): ServiceFeeData => ({
  title: (
    <>
      {asTextOrNumber(rewardName) || "-"} <span className={styles.bonus}>{asTextOrNumber(reward)}</span>
    </>
  ),
  paid,
  memo: asString(memo),
});

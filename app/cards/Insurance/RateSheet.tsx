/*
 * Renders a table with one row per payment period and one column per service year, and below it an
 * optional discount text in a web view. The list of years drives both the header and the cells, so
 * the two can't get out of step. While the web view is still rendering, the sheet carries a
 * data-waiting attribute, which its onRenderEnd message removes.
 */
import { useState } from "react";
import type { InsuranceRate, InsuranceRates } from "@/net/records/InsuranceRates";
import { WebView } from "@/uiKit";
import styles from "./RateSheet.module.css";

const years = [
  ["首年", "firstServiceCharge"],
  ["第二年", "secondServiceCharge"],
  ["第三年", "thirdServiceCharge"],
  ["第四年", "fourthServiceCharge"],
  ["第五年", "fifthServiceCharge"],
] as const satisfies [string, keyof InsuranceRate][];

/**
 * A missing, zero or non-numeric charge becomes "-". Any other is printed as it came, so "1.50"
 * gives "1.50%".
 */
const percent = (charge?: number | string) => (Number(charge) ? `${charge}%` : "-");

/** The service fees of a product by payment period and year. The sheet slides up once the height of its last text is known. */
export function RateSheet({ productName, rateList = [], discountRate }: InsuranceRates) {
  // Without a discount text there is no web view and no message to wait for, so the sheet starts
  // out whole.
  const [isWhole, setIsWhole] = useState(!discountRate);
  return (
    <div className={styles.sheet} data-waiting={!isWhole || undefined}>
      <h2 className={styles.title}>{productName || "-"}</h2>
      <table className={styles.rates}>
        <thead>
          <tr>
            <th>缴费期</th>
            {years.map(([name]) => (
              <th key={name}>{name}</th>
            ))}
          </tr>
        </thead>
        <tbody>
          {rateList.map((rate, index) => (
            <tr key={index}>
              <th scope="row">{rate.paymentPeriod || "-"}年</th>
              {years.map(([name, field]) => (
                <td key={name}>{percent(rate[field])}</td>
              ))}
            </tr>
          ))}
        </tbody>
      </table>
      {discountRate && (
        <>
          <p className={styles.discount}>折标率:</p>
          <WebView
            source="plain"
            data={{ description: discountRate }}
            handleMessage={({ type }) => type === "onRenderEnd" && setIsWhole(true)}
          />
        </>
      )}
    </div>
  );
}

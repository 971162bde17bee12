import { AnalysisBlockItem } from "@/cards/cardLibrary";
import { asArray, asString } from "@/common";
import { splitNumAndUnit } from "@/common/splitNumAndUnit";
import type { TeamSummary } from "@/net/records/TeamSummary";
import { FieldItem } from "@/uiKit";
import styles from "./TeamPerformancePanel.module.css";

/** Lists the amounts that the team has signed and reserved this month, by product. */
export function SoldProducts({ products }: { products: TeamSummary["resevervations"] }) {
  const sold = asArray(products);
  if (sold.length === 0) return null;
  return (
    <AnalysisBlockItem title="团队产品销售情况">
      <ul className={styles.products}>
        {sold.map(({ productName, signAmountStr, reservateAmount }, index) => (
          <li key={index}>
            <h3>{asString(productName) ?? "-"}</h3>
            <div>
              <Amount caption="签约金额" text={signAmountStr} />
              <Amount caption="预约金额" text={reservateAmount} />
            </div>
          </li>
        ))}
      </ul>
    </AnalysisBlockItem>
  );
}

function Amount({ caption, text }: { caption: string; text: unknown }) {
  const { number = "-", unit = "" } = splitNumAndUnit(text) ?? { unit: "-" };
  const upper = (
    <span className={styles.amount}>
      {number}
      <small>{unit || "-"}</small>
    </span>
  );
  return <FieldItem data={{ upper, under: caption }} textAlign="left" />;
}

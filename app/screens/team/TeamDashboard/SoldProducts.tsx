/*
 * Turns the summary's product list into a block with the signed and the reserved amount of each
 * product. Each amount is split into number and unit, so that the unit can be set smaller.
 */
import { AnalysisBlockItem } from "@/cards/cardLibrary";
import { listOf } from "@/common/listOf";
import { textOf } from "@/common/textOf";
import type { TeamSummary } from "@/net/records/TeamSummary";
import { splitNumAndUnit } from "./splitNumAndUnit";
import styles from "./TeamPerformancePanel.module.css";

/** What the team has sold and reserved this month, by product. */
export function SoldProducts({ products }: { products: TeamSummary["resevervations"] }) {
  const sold = listOf(products);
  // Without products the whole block goes, including its title.
  if (sold.length === 0) return null;
  return (
    <AnalysisBlockItem title="团队产品销售情况">
      <ul className={styles.products}>
        {sold.map(({ productName, signAmountStr, reservateAmount }, index) => (
          <li key={index}>
            <h3>{textOf(productName) ?? "-"}</h3>
            <dl>
              <Amount caption="签约金额" text={signAmountStr} />
              <Amount caption="预约金额" text={reservateAmount} />
            </dl>
          </li>
        ))}
      </ul>
    </AnalysisBlockItem>
  );
}

function Amount({ caption, text }: { caption: string; text: unknown }) {
  // Text that can't be split gives "-" for both number and unit. If it splits but has no unit, the
  // number stays and only the unit becomes "-".
  const { number = "-", unit = "" } = splitNumAndUnit(text) ?? { unit: "-" };
  return (
    <div>
      <dt>{caption}</dt>
      <dd>
        {number}
        <small>{unit || "-"}</small>
      </dd>
    </div>
  );
}

/*
 * Shows a recommended insurance in the shared `EntryPanel`. The two sources name their fields
 * differently, so `textsOf` first brings a record into one shape of title, description and price,
 * and the markup doesn't need to know the source.
 */
import { memo } from "react";
import { asNumber } from "@/common/outsideValues";
import type { ChosenService } from "@/net/records/ChosenService";
import { EntryPanel, type EntryActions } from "./EntryPanel";
import styles from "./InsuranceEntryRow.module.css";

type ChosenInsurance = Exclude<ChosenService["entry"], { realm: "LM" }>;

/** A recommended insurance, from the insurance service or from the platform's own products. */
export const InsuranceEntryRow = memo(function InsuranceEntryRow(props: { product: { entry?: ChosenInsurance } } & EntryActions) {
  const { product, ...actions } = props;
  const { title, description, price } = textsOf(product.entry);
  return (
    <EntryPanel title={title} {...actions}>
      <div className={styles.line}>
        <span className={styles.description} data-lines={2}>
          {description}
        </span>
        {Boolean(price) && <strong>{price}元</strong>}
      </div>
    </EntryPanel>
  );
});

/**
 * Expects that `entry` may be undefined; it then takes the second branch and returns no texts, and
 * the panel shows "-".
 */
function textsOf(entry: ChosenInsurance): { title?: string; description?: string; price?: number | string } {
  if (entry?.realm === "INS") {
    const { productName: title, productLightSpot: description, referencePremium: price } = entry.entity ?? {};
    return { title, description, price };
  }
  const { name: title, productReview, productLight, minAmount } = entry?.entity ?? {};
  // `||` also skips an empty review. A `minAmount` of 0 or "" is passed on as it is, and the row
  // hides the price because `Boolean(price)` is false; 680 becomes "680.00".
  return { title, description: productReview || productLight, price: minAmount && asNumber(minAmount)?.toFixed(2) };
}

/*
 * Fills the shared `EntryPanel` with a recommended service of the affairs kind. The first line of
 * marks holds the price and a mark for available material, the second the product's own labels.
 */
import { memo } from "react";
import { enumType } from "@/common";
import type { AffairsProduct } from "@/net/records/AffairsProduct";
import { labelLooks } from "../TagLabel/labelLooks";
import { TagLabel } from "../TagLabel/TagLabel";
import { labelText } from "../Transaction/labelText";
import { EntryPanel, type EntryActions } from "./EntryPanel";
import styles from "./AffairsEntryRow.module.css";

/**
 * `memo` compares the props shallowly, so a parent that creates new `onEdit` or `onShow` functions
 * on every render makes the row render again too.
 */
export const AffairsEntryRow = memo(function AffairsEntryRow(props: { product: { entry?: { entity?: AffairsProduct } } } & EntryActions) {
  const { product, ...actions } = props;
  // An entry or entity that is missing counts as an empty record: the panel then shows "-" as its
  // title and no marks.
  const { name, productStatusStr, price, materialMarket, productLabelVoList = [] } = product.entry?.entity ?? {};
  const hasMaterial = materialMarket === enumType.transactionMaterialMarket.MaterialMarket_YES;
  return (
    <EntryPanel title={name} status={productStatusStr} {...actions}>
      <div className={styles.marks}>
        {price && <TagLabel value={price} {...labelLooks.red} />}
        {hasMaterial && <TagLabel value="资料" {...labelLooks.blue} />}
      </div>
      <div className={styles.marks}>
        {productLabelVoList.map((label, index) => (
          <TagLabel key={index} value={labelText(label)} {...labelLooks.outlinedGrey} />
        ))}
      </div>
    </EntryPanel>
  );
});

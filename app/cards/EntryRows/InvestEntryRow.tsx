/*
 * Shows a recommended investment in the shared `EntryPanel`, with its key figures as pairs of
 * value and label from `investFigures`.
 */
import { memo } from "react";
import type { Product } from "@/net/records/Product";
import { investFigures } from "../RelatedProduct/investFigures";
import { EntryPanel, type EntryActions } from "./EntryPanel";
import styles from "./InvestEntryRow.module.css";

interface InvestEntryRowProps extends EntryActions {
  product: { entry?: { entity?: Product } };
  status?: string;
}

/**
 * `panel` collects `status`, `onEdit` and `onShow`, which go to `EntryPanel` unchanged.
 */
export const InvestEntryRow = memo(function InvestEntryRow({ product, ...panel }: InvestEntryRowProps) {
  const service = product.entry?.entity;
  // `investFigures` needs a service, so without one the row gets no name and no figures, and the
  // panel shows "-".
  const { name, figures } = service ? investFigures(service) : { name: undefined, figures: [] };
  return (
    <EntryPanel title={name} {...panel}>
      <div className={styles.figures}>
        {figures.map(({ value, label }, index) => (
          <span key={index}>
            <strong>{value}</strong>
            <span>{label}</span>
          </span>
        ))}
      </div>
    </EntryPanel>
  );
});

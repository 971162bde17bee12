/*
 * Lays out a product summary from parsed layout slots: heading, figures, chips and a long text, in
 * that order. The heading, figures and text each disappear when their slots are empty, so a sparse
 * layout leaves no blank blocks.
 */
import { SlotChips } from "@/cards/ProductNew/SlotChips";
import { figureSlots, SlotFigures } from "@/cards/ProductNew/SlotFigures";
import { SlotFlag } from "@/cards/ProductNew/SlotFlag";
import type { LayoutSlots } from "@/common/productItemModel/layoutfieldsParse";
import styles from "./AbstractHeader.module.css";

/** The summary of a product. It shows only the slots that the enterprise's layout fills. */
export function AbstractHeader({ slots }: { slots: LayoutSlots }) {
  const { title, long_field: longField, statusStr } = slots;
  // Filtering `figureSlots` keeps its order, whatever order the slots were filled in.
  const figures = figureSlots.filter((code) => slots[code]);
  return (
    <section className={styles.summary}>
      {(title || statusStr) && (
        <div className={styles.heading}>
          {title && <h2>{title.value}</h2>}
          {statusStr && <SlotFlag slots={slots} />}
        </div>
      )}
      {figures.length > 0 && <SlotFigures slots={slots} shown={figures} />}
      <SlotChips slots={slots} className={styles.chips} />
      {longField?.value && <p>{longField.value}</p>}
    </section>
  );
}

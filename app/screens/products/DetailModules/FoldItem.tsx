/*
 * Shows a label with a text whose folding state and measurement come from `useFolding`. The hook
 * needs its `ref` on the paragraph to tell whether the text is cut. The button appears only for a
 * cut text, and its name includes the label, which tells several items apart.
 */
import { screenPictures } from "@/common/images/screenPictures";
import { BaseTouchable } from "@/components/baseControls";
import { useFolding } from "@/components/Text/useFolding";
import styles from "./FoldItem.module.css";

/** A long text below its label. It is folded to three lines, and a button shows the rest. */
export function FoldItem({ label, value }: { label: string; value: string }) {
  const { ref, isFolded, isCut, toggle } = useFolding<HTMLParagraphElement>();
  const { fold, unfold } = screenPictures.product;
  return (
    <div className={styles.item}>
      <span>{label}</span>
      <p ref={ref} data-lines={isFolded ? 3 : undefined}>
        {value}
      </p>
      {isCut && (
        <BaseTouchable
          className={styles.toggle}
          aria-label={`${isFolded ? "展开" : "收起"}${label}`}
          aria-expanded={!isFolded}
          debounceMillisecond={0}
          onPress={toggle}
        >
          <img src={isFolded ? unfold : fold} alt="" />
        </BaseTouchable>
      )}
    </div>
  );
}

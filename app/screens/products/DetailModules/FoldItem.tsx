import { useLayoutEffect, useRef, useState } from "react";
import { screenPictures } from "@/common/images/screenPictures";
import { BaseTouchable } from "@/components/baseControls";
import styles from "./FoldItem.module.css";

/** A long text below its label. Of one that takes more than three lines the rest shows on demand. */
export function FoldItem({ label, value }: { label: string; value: string }) {
  const text = useRef<HTMLParagraphElement>(null);
  const [isFolded, setIsFolded] = useState(true);
  const [isCut, setIsCut] = useState(false);

  useLayoutEffect(() => {
    const { current: element } = text;
    if (!element || !isFolded) return undefined;
    const measure = () => setIsCut(element.scrollHeight > element.clientHeight);
    // At once, or what stands below would make room for the button a frame later.
    measure();
    const observer = new ResizeObserver(measure);
    observer.observe(element);
    return () => observer.disconnect();
  }, [isFolded]);

  const { fold, unfold } = screenPictures.product;
  return (
    <div className={styles.item}>
      <span>{label}</span>
      <p ref={text} data-lines={isFolded ? 3 : undefined}>
        {value}
      </p>
      {isCut && (
        <BaseTouchable
          className={styles.toggle}
          aria-label={`${isFolded ? "展开" : "收起"}${label}`}
          aria-expanded={!isFolded}
          debounceMillisecond={0}
          onPress={() => setIsFolded(!isFolded)}
        >
          <img src={isFolded ? unfold : fold} alt="" />
        </BaseTouchable>
      )}
    </div>
  );
}

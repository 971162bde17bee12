import { BaseTouchable } from "@/components/baseControls";
import { useFolding } from "@/components/Text/useFolding";
import styles from "./WxCircle.module.css";

/** What goes to the clipboard with a post. Advisers may also take a part of it. */
export function PostComment({ text }: { text: string }) {
  const { ref, isFolded, isCut, toggle } = useFolding<HTMLParagraphElement>();
  return (
    <>
      <p ref={ref} className={styles.comment} data-lines={isFolded ? 6 : undefined}>
        {text}
      </p>
      {isCut && (
        <BaseTouchable className={styles.toggle} aria-expanded={!isFolded} debounceMillisecond={0} onPress={toggle}>
          {isFolded ? "展开" : "收起"}
        </BaseTouchable>
      )}
    </>
  );
}

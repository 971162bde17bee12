import { BaseTouchable } from "@/components/baseControls";
import { Image } from "@/uiKit";
import { shortTime } from "./messageTime";
import type { ShownCategory } from "./shownCategories";
import styles from "./CategoryRow.module.css";

interface Props {
  category: ShownCategory;
  last: boolean;
  onPress: () => void;
}

/** One kind of message with the latest of its messages. */
export function CategoryRow({ category, last, onPress }: Props) {
  const { icon, remindTypeStr, count, memo } = category;
  return (
    <BaseTouchable isRow className={styles.row} data-last={last || undefined} onPress={onPress}>
      <span className={styles.icon} data-wide={count > 99 || undefined}>
        <Image source={icon} />
        {count > 0 && <Unread count={count} />}
      </span>
      <span className={styles.text}>
        <span className={styles.heading}>
          <strong>{remindTypeStr}</strong>
          <time>{shortTime(category)}</time>
        </span>
        <span className={styles.memo} data-lines={1}>
          {memo}
        </span>
      </span>
    </BaseTouchable>
  );
}

const Unread = ({ count }: { count: number }) => (
  <span className={styles.unread} aria-label={`${count}条未读`}>
    {count > 999 ? "999+" : count}
  </span>
);

import { useId } from "react";
import { BaseTouchable } from "@/components/baseControls";
import { RemotePicture } from "@/components/Image/RemotePicture";
import { UnreadBadge } from "./UnreadBadge";
import { useDot } from "./useDot";
import styles from "./AppItem.module.css";

interface Props {
  title: string;
  /** The address of the icon. */
  icon?: string;
  action?: string;
  /** The number of times that the page has been refreshed. For some apps, a new number reloads the badge. */
  refreshes: number;
  onPress: () => void;
}

/** One of the apps on a card, with a badge for news. The card sets the sizes `--icon`, `--gap`, `--title` and `--line`. */
export function AppItem({ title, icon, action, refreshes, onPress }: Props) {
  const unread = useDot(action, refreshes);
  const badge = useId();
  return (
    <BaseTouchable className={styles.app} aria-label={title} aria-describedby={badge} onPress={onPress}>
      <span id={badge} className={styles.icon}>
        <RemotePicture uri={icon} />
        <UnreadBadge value={unread} />
      </span>
      <span className={styles.title} data-lines={1}>
        {title}
      </span>
    </BaseTouchable>
  );
}

import { useId } from "react";
import { BaseTouchable } from "@/components/baseControls";
import { RemotePicture } from "@/components/Image/RemotePicture";
import { UnreadBadge } from "./UnreadBadge";
import { useDot } from "./useDot";
import styles from "./AppItem.module.css";

interface Props {
  title: string;
  /** Its address. */
  icon?: string;
  action?: string;
  /** How often the page has been refreshed. */
  refreshes: number;
  onPress: () => void;
}

/** One of the apps that a card offers. The card gives the measures: `--icon`, `--gap`, `--title` and `--line`. */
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

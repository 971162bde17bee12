/*
 * Draws one app as a button with its icon, unread badge and title, and keeps the badge out of the
 * button's accessible name.
 */
import { useId } from "react";
import { BaseTouchable } from "@/components/baseControls";
import { RemotePicture } from "@/components/Image/RemotePicture";
import { UnreadBadge } from "../parts/UnreadBadge";
import { useDot } from "../parts/useDot";
import styles from "./GridItem.module.css";

interface Props {
  title: string;
  /** Its address. */
  icon?: string;
  action?: string;
  /** How often the page has been refreshed. */
  refreshes: number;
  onPress: () => void;
}

export function GridItem({ title, icon, action, refreshes, onPress }: Props) {
  const unread = useDot(action, refreshes);
  // Links the button to its badge. The label replaces the content as the name, so unread news is
  // announced only through this description; the id must be unique among all items.
  const badge = useId();
  return (
    <BaseTouchable className={styles.app} aria-label={title} aria-describedby={badge} onPress={onPress}>
      <span id={badge} className={styles.icon}>
        <RemotePicture uri={icon} />
        <UnreadBadge value={unread} />
      </span>
      <span className={styles.title}>{title}</span>
    </BaseTouchable>
  );
}

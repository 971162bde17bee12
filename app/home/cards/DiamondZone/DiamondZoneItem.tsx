/*
 * Draws one app as a button with its icon, unread badge and title. The link and the refresh count
 * go to `useDot`, whose result fills the badge.
 */
import { BaseTouchable } from "@/components/baseControls";
import { RemotePicture } from "@/components/Image/RemotePicture";
import { UnreadBadge } from "../parts/UnreadBadge";
import { useDot } from "../parts/useDot";
import styles from "./DiamondZoneItem.module.css";

interface Props {
  title: string;
  /** Its address. */
  icon?: string;
  /**
   * Used here for the badge only; what a press does is up to `onPress`.
   */
  action?: string;
  /** How often the page has been refreshed. */
  refreshes: number;
  onPress: () => void;
}

export function DiamondZoneItem({ title, icon, action, refreshes, onPress }: Props) {
  const unread = useDot(action, refreshes);
  return (
    <BaseTouchable className={styles.app} onPress={onPress}>
      <span className={styles.icon}>
        <RemotePicture uri={icon} resizeMode="contain" />
        <UnreadBadge value={unread} />
      </span>
      <span className={styles.title}>{title}</span>
    </BaseTouchable>
  );
}

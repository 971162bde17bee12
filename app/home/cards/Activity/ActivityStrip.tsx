import { activityCover } from "@/cards/ActivityCard/activityCover";
import { BaseTouchable } from "@/components/baseControls";
import { Image } from "@/components/Image/Image";
import type { Activity } from "@/net/records/Activity";
import styles from "./ActivityStrip.module.css";

interface Props {
  activities: readonly Activity[];
  onPress: (activity: Activity) => void;
}

/** Activities side by side, which can be scrolled. A single one uses the full width. */
export function ActivityStrip({ activities, onPress }: Props) {
  return (
    <div className={activities.length === 1 ? styles.single : styles.strip} data-scroll-x>
      {activities.map((activity) => (
        <BaseTouchable key={activity.no} className={styles.activity} onPress={() => onPress(activity)}>
          <Image className={styles.picture} source={activityCover(activity)} />
          <span className={styles.name} data-lines={2}>
            {activity.name}
          </span>
        </BaseTouchable>
      ))}
    </div>
  );
}

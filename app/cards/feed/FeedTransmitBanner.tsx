import { BaseTouchable } from "@/components/baseControls";
import styles from "./FeedTransmitBanner.module.css";

/** Opens the screen on which advisers edit a WeChat article of their own choice before they forward it. */
export const FeedTransmitBanner = ({ onPress }: { onPress: () => void }) => (
  <div className={styles.banner}>
    <BaseTouchable className={styles.button} onPress={onPress}>
      点这里自主编辑微信文章，转发得更多线索
    </BaseTouchable>
  </div>
);

import { image } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import { Image } from "@/components/Image/Image";
import type { ShortVideo } from "@/net/records/ShortVideo";
import styles from "./VideoCover.module.css";

/** What the object storage draws from a film: the moment after one second. */
const snapshot = "?x-oss-process=video/snapshot,t_1000,f_jpg,m_fast";

export function VideoCover({ video, onPress }: { video: ShortVideo; onPress: () => void }) {
  const { title, verticalPicUrl, sVideos } = video;
  return (
    <BaseTouchable className={styles.video} onPress={onPress}>
      <Image className={styles.cover} source={{ uri: verticalPicUrl || `${sVideos?.[0]?.fullUrl}${snapshot}` }} />
      <img className={styles.play} src={image.icon.shortVideoPlay} alt="" />
      <span className={styles.shade}>
        <span className={styles.title} data-lines={3}>
          {title}
        </span>
      </span>
    </BaseTouchable>
  );
}

import { shortVideoPicture } from "@/cards/shortVideoPicture";
import { image } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import { Image } from "@/components/Image/Image";
import type { ShortVideo } from "@/net/records/ShortVideo";
import styles from "./VideoCover.module.css";

export function VideoCover({ video, onPress }: { video: ShortVideo; onPress: () => void }) {
  return (
    <BaseTouchable className={styles.video} onPress={onPress}>
      <Image className={styles.cover} source={{ uri: shortVideoPicture(video) }} />
      <img className={styles.play} src={image.icon.shortVideoPlay} alt="" />
      <span className={styles.shade}>
        <span className={styles.title} data-lines={3}>
          {video.title}
        </span>
      </span>
    </BaseTouchable>
  );
}

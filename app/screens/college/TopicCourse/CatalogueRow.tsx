import { autoConvertTime, enumType } from "@/common";
import { screenPictures } from "@/common/images/screenPictures";
import { BaseTouchable } from "@/components/baseControls";
import type { TopicCourse } from "@/net/records/Course";
import styles from "./CatalogueRow.module.css";

const { GRAPHIC_CONTENT, VIDEO_CONTENT, AUDIO_CONTENT, TOPIC_CONTENT } = enumType.collegeType;
const { article, video, audio, duration: clock, play } = screenPictures.course;

const kinds = new Map<number, { name: string; icon: string }>([
  [GRAPHIC_CONTENT, { name: "图文", icon: article }],
  [VIDEO_CONTENT, { name: "视频", icon: video }],
  [AUDIO_CONTENT, { name: "音频", icon: audio }],
  [TOPIC_CONTENT, { name: "专题", icon: article }],
]);

export function CatalogueRow({ item: { title, duration, type }, onPress }: { item: TopicCourse; onPress: () => void }) {
  const kind = kinds.get(Number(type));
  return (
    <BaseTouchable isRow className={styles.row} onPress={onPress}>
      <span className={styles.texts}>
        <strong data-lines={2}>{title || "-"}</strong>
        {(duration || kind) && (
          <span className={styles.facts}>
            {duration ? (
              <span>
                <img src={clock} alt="" />
                {autoConvertTime(duration)}
              </span>
            ) : null}
            {kind && (
              <span>
                <img src={kind.icon} alt="" />
                {kind.name}
              </span>
            )}
          </span>
        )}
      </span>
      <img src={play} alt="" />
    </BaseTouchable>
  );
}

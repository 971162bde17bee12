import { convertDate, image, oss } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import { useRenderEachMinute } from "@/components/useRenderEachMinute";
import type { ClueMessage } from "@/net/records/Clue";
import styles from "./ClueMessages.module.css";

interface Props {
  icon?: string;
  messages?: readonly ClueMessage[];
  isPending: boolean;
  /** Whether one of the messages is new. */
  isNew: boolean;
  onPress: () => void;
}

/** An example for advisers who have no clues yet. */
const sample = { id: -1, text: "看了我分享的资讯，获得新的营销线索(示例)", time: "1小时前", avatar: undefined };

const toRow = ({ id, description, accessTime, avatar }: ClueMessage) => ({
  id,
  text: description,
  time: convertDate(accessTime, "cnhhmm"),
  avatar,
});

/** The latest clues. The whole card is a single button. */
export function ClueMessages({ icon, messages = [], isPending, isNew, onPress }: Props) {
  useRenderEachMinute();
  const lines = messages.length > 0 ? messages.map(toRow) : isPending ? [] : [sample];
  return (
    <BaseTouchable className={styles.card} aria-label={isPending ? "营销线索" : undefined} onPress={onPress}>
      <img className={styles.icon} src={icon} alt="" />
      <span className={styles.messages}>
        {lines.map(({ id, text, time, avatar }) => (
          <span key={id} className={styles.message} data-sample={id === sample.id || undefined}>
            <img src={avatar ? oss.resize({ uri: avatar, w: 14, h: 14, r: 7 }) : image.studio.clueAvatar} alt="" />
            <span className={styles.text}>{text}</span>
            {time}
          </span>
        ))}
      </span>
      {isNew && <i className={styles.dot} aria-label="有新线索" />}
      <img src={image.icon.arrow} alt="" width={14} height={14} />
    </BaseTouchable>
  );
}

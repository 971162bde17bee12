import { autoYMDhm } from "@/common/displayText";
import { useToday } from "@/components/useToday";
import type { ShareAlarm } from "@/net/records/Alarm";
import { AlarmRow } from "./AlarmRow";
import { countText, durationText, sharedName, shareTitle, channelText } from "./alarmTexts";
import styles from "./AlarmRow.module.css";

interface Props {
  data: ShareAlarm;
  onPress?: (share: ShareAlarm) => void;
  /** Set if the row is at the top of the share's own screen. It then shows all figures and can't be pressed. */
  isInner?: boolean;
}

/** Something that the adviser has shared, with figures about its visitors. */
export function Share({ data, onPress, isInner = false }: Props) {
  useToday();
  const { time, receiverNumber, totalDuration, shareNumber, header } = data;
  return (
    <AlarmRow hasArrow={!isInner} onPress={isInner || !onPress ? undefined : () => onPress(data)}>
      <span className={styles.texts}>
        <strong data-lines={isInner ? undefined : 1}>{shareTitle(header)}</strong>
        <span className={styles.about} data-lines={2}>
          {`${time ? autoYMDhm(time) : ""} 分享 `}
          <b>{sharedName(header)}</b>
          {channelText(header)}
        </span>
        <span className={isInner ? styles.figures : styles.figuresInLine}>
          <small>访客人数：{countText(receiverNumber)}</small>
          <small>访问时长：{durationText(totalDuration)}</small>
          {isInner && <small>转发次数：{countText(shareNumber)}</small>}
        </span>
      </span>
    </AlarmRow>
  );
}

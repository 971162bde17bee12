import { autoYMDhm } from "@/common/displayText";
import type { VisitAlarm } from "@/net/records/Alarm";
import { contentText, countText, lengthText } from "./alarmTexts";
import { PersonRow } from "./PersonRow";
import styles from "./AlarmRow.module.css";

interface Props {
  data: VisitAlarm;
  onPress?: () => void;
  /** Above the visitors whom a forward brought. */
  isFromDetail?: boolean;
}

/** Somebody has looked at what the adviser shared, or passed it on. */
export function Record({ data, onPress, isFromDetail = false }: Props) {
  const { time, duration, receiverNumber, header } = data;
  return (
    <PersonRow person={data} note={autoYMDhm(time)} onPress={onPress}>
      <span className={styles.deed}>
        {header?.type}
        <b>{contentText(header)}</b>
      </span>
      <small>{isFromDetail ? `访客人数：${countText(receiverNumber)}` : `浏览时长：${lengthText(duration)}`}</small>
    </PersonRow>
  );
}

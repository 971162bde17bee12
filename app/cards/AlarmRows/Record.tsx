import { autoYMDhm } from "@/common/displayText";
import { useToday } from "@/components/useToday";
import type { ForwardAlarm, VisitAlarm } from "@/net/records/Alarm";
import { contentName } from "../contentName";
import { visitWords } from "../visitWords";
import { countText, durationText } from "./alarmTexts";
import { PersonRow } from "./PersonRow";
import styles from "./AlarmRow.module.css";

interface Props {
  data: VisitAlarm & Pick<Partial<ForwardAlarm>, "receiverNumber">;
  onPress?: () => void;
  /** Set if the row is at the top of a forward's own screen. It then shows the number of visitors instead of the viewing time. */
  isFromDetail?: boolean;
}

/** Somebody who has opened or forwarded what the adviser shared. */
export function Record({ data, onPress, isFromDetail = false }: Props) {
  useToday();
  const { time, duration, receiverNumber, header } = data;
  const { did, way } = visitWords("alarms", header?.type);
  return (
    <PersonRow person={data} note={autoYMDhm(time)} onPress={onPress}>
      <span className={isFromDetail ? styles.about : styles.deed}>
        {did}
        <b>{contentName(header?.respondent?.realm, header?.title)}</b>
        {way}
      </span>
      <small>{isFromDetail ? `访客人数：${countText(receiverNumber)}` : `浏览时长：${durationText(duration)}`}</small>
    </PersonRow>
  );
}

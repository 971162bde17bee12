/*
 * Words a friend's forward as a row: what was forwarded, to which channel, how many visitors came
 * and when it happened. `PersonRow` adds the picture and the name.
 */
import { autoYMDhm } from "@/common/displayText";
import { useToday } from "@/components/useToday";
import type { ForwardAlarm } from "@/net/records/Alarm";
import { contentName } from "../contentName";
import { countText, channelText } from "./alarmTexts";
import { PersonRow } from "./PersonRow";
import styles from "./AlarmRow.module.css";

interface Props {
  data: ForwardAlarm;
  onPress?: (forward: ForwardAlarm) => void;
}

/** A friend's forward of what the adviser shared, with the number of visitors that it brought. */
export function Transmit({ data, onPress }: Props) {
  useToday();
  const { time, receiverNumber, header } = data;
  // A missing `onPress` has to stay undefined, since `AlarmRow` makes the row a button for any
  // function it gets. The arrow is shown in either case.
  return (
    <PersonRow person={data} hasArrow onPress={onPress && (() => onPress(data))}>
      <span className={styles.deed}>
        {"转发 "}
        <b>{contentName(header?.respondent?.realm, header?.title)}</b>
        {channelText(header)}
      </span>
      <small>访客人数：{countText(receiverNumber)}</small>
      <small>转发时间：{time ? autoYMDhm(time) : "-"}</small>
    </PersonRow>
  );
}

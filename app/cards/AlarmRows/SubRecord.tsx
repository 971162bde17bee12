import { autoYMDhm } from "@/common/displayText";
import { asNumber } from "@/common/outsideValues";
import { useToday } from "@/components/useToday";
import type { ShareVisitor } from "@/net/records/Alarm";
import { durationText } from "./alarmTexts";
import { PersonRow } from "./PersonRow";

interface Props {
  data: ShareVisitor;
  onPress?: () => void;
  /** Set if the adviser made the share. The row then also shows how often the visitor has forwarded it. */
  isFromRecord?: boolean;
}

/** A visitor of a share, with how often and how long they have opened it. */
export function SubRecord({ data, onPress, isFromRecord = false }: Props) {
  useToday();
  const { lastViewTime, viewNumber, totalDuration, shareNumber } = data;
  return (
    <PersonRow person={data} note={`最近访问：${autoYMDhm(lastViewTime)}`} onPress={onPress}>
      <small>访问次数：{asNumber(viewNumber) ?? "-"}</small>
      <small>访问时长：{durationText(totalDuration)}</small>
      {isFromRecord && <small>转发次数：{asNumber(shareNumber) ?? "-"}</small>}
    </PersonRow>
  );
}

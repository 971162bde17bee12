import { enumType } from "@/common";
import { convertDate } from "@/common/displayText";
import { BaseTouchable } from "@/components/baseControls";
import type { CommunicationRecord } from "@/net/records/CommunicationRecord";
import { Card } from "@/uiKit";
import styles from "./TalkCard.module.css";

interface Props {
  talk: CommunicationRecord;
  onDelete: () => void;
}

/** The talk itself may have many lines. */
const valueStyle = { textAlign: "left", whiteSpace: "pre-line" } as const;

const timeText = (time: CommunicationRecord["remindTime"]) => convertDate(time, "yyyymmddhhmm") ?? "-";

/** One talk. Only what the adviser has written can be deleted. */
export function TalkCard({ talk, onDelete }: Props) {
  const { communicationTime, remindTime, communicationContent, source } = talk;
  const rows = [
    { name: "沟通时间", value: timeText(communicationTime), valueStyle },
    { name: "提醒时间", value: timeText(remindTime), valueStyle },
    { name: "沟通内容", value: communicationContent || "-", valueStyle },
  ];
  return (
    <article className={styles.talk}>
      <Card type="info" data={{ data: rows }}>
        {source === enumType.communicationSource.advisor && (
          <BaseTouchable className={styles.delete} onPress={onDelete}>
            删除
          </BaseTouchable>
        )}
      </Card>
    </article>
  );
}

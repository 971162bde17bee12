import type { ReactNode } from "react";
import { convertDate } from "@/common";
import type { DateValue } from "@/net/records/DateValue";
import { Card } from "@/uiKit";
import styles from "./TalkCard.module.css";

interface Props {
  /** When the talk was. Left out where nobody keeps that. */
  time?: DateValue | null;
  remindTime?: DateValue | null;
  content?: string;
  /** What can be done with it. */
  children?: ReactNode;
}

/** The talk itself may have many lines. */
const valueStyle = { textAlign: "left", whiteSpace: "pre-line" } as const;

const timeText = (time: Props["time"]) => convertDate(time, "yyyymmddhhmm") ?? "-";

/** What was noted down of a talk. */
export function TalkCard({ time, remindTime, content, children }: Props) {
  const rows = [
    ...(time === undefined ? [] : [{ name: "沟通时间", value: timeText(time), valueStyle }]),
    { name: "提醒时间", value: timeText(remindTime), valueStyle },
    { name: "沟通内容", value: content || "-", valueStyle },
  ];
  return (
    <article className={styles.talk}>
      <Card type="info" data={{ data: rows }}>
        {children}
      </Card>
    </article>
  );
}

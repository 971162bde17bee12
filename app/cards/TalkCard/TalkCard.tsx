import type { ReactNode } from "react";
import { convertDate } from "@/common";
import type { DateValue } from "@/net/records/DateValue";
import { Card } from "@/uiKit";
import styles from "./TalkCard.module.css";

interface Props {
  /** The time of the talk. If it is undefined, the row is left out. */
  time?: DateValue | null;
  remindTime?: DateValue | null;
  content?: string;
  /** Buttons below the texts. */
  children?: ReactNode;
}

/** Keeps the line breaks of the text. */
const valueStyle = { textAlign: "left", whiteSpace: "pre-line" } as const;

const timeText = (time: Props["time"]) => convertDate(time, "yyyymmddhhmm") ?? "-";

/** A note about a talk with a customer or a clue. */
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

import { autoConvertTime, convertDate } from "@/common/displayText";
import { StepItem } from "@/components/StepItem/StepItem";
import type { BrowseRecord } from "@/net/records/BrowseRecord";
import styles from "./BrowseHistory.module.css";

/** A visit to something that the adviser shared, or a friend's forward of it. The visits of a day form a timeline below the date. */
export function BrowseHistory({ data }: { data: BrowseRecord }) {
  const { type = "VIEW", timeline, last, accessTime, description, duration } = data;
  const look = (
    <div className={styles.look}>
      <time>{convertDate(accessTime, "hhmm") ?? "-"}</time>
      <p data-lines={1}>{description}</p>
      {type === "VIEW" && (
        <small>
          访问时长：<b>{autoConvertTime(duration ?? 0, true)}</b>
        </small>
      )}
    </div>
  );
  return (
    <article className={styles.visit}>
      {timeline && <h3>{timeline}</h3>}
      <StepItem stepItem={look} isLast={last} />
    </article>
  );
}

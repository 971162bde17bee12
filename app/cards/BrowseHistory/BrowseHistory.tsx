import { autoConvertTime, convertDate } from "@/common/displayText";
import type { BrowseRecord } from "@/net/records/BrowseRecord";
import styles from "./BrowseHistory.module.css";

/** One look at something that the adviser shared. The looks of a day hang on one line below its date. */
export function BrowseHistory({ data }: { data: BrowseRecord }) {
  const { timeline, last, accessTime, description, duration } = data;
  return (
    <article className={styles.visit} data-last={last || undefined}>
      {timeline && <h3>{timeline}</h3>}
      <div className={styles.look}>
        <time>{convertDate(accessTime, "hhmm") ?? "-"}</time>
        <p data-lines={1}>{description}</p>
        <small>
          访问时长：<b>{autoConvertTime(duration ?? 0, true)}</b>
        </small>
      </div>
    </article>
  );
}

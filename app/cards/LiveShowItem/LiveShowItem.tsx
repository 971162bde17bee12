/*
 * Draws one show as a row of cover, title, status and time, with dashes for a missing title or
 * time.
 */
import { enumType, image } from "@/common";
import type { LiveShow } from "@/net/records/LiveShow";
import { Image } from "@/uiKit";
import { StatusFlag } from "../StatusFlag/StatusFlag";
import styles from "./LiveShowItem.module.css";

/** A live show in a list. The list handles presses. */
export function LiveShowItem({ data }: { data: LiveShow }) {
  const { url, title, liveStatus = 0, startTimeStr } = data;
  // Undefined for a status that the table doesn't know, and then no flag is drawn. The text is the
  // table's name, not the record's `liveStatusStr`.
  const status = enumType.LiveShowStatus[liveStatus];
  return (
    <span className={styles.show}>
      <Image className={styles.cover} source={{ uri: url }} />
      <span className={styles.heading}>
        <strong data-lines={2}>{title || "-"}</strong>
        {status && <StatusFlag text={status.name} color={status.color} />}
      </span>
      <span className={styles.time}>
        <img src={image.discovery.liveShow.time} alt="" />
        {startTimeStr || "-"}
      </span>
    </span>
  );
}

/*
 * Draws the cover with its status flag, and below it the title, time, speaker and summary. The
 * title and the time fall back to a dash, while the speaker and the summary are left out if they
 * are missing.
 */
import { enumType, image } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import type { LiveShow } from "@/net/records/LiveShow";
import { Image } from "@/uiKit";
import { statusColor } from "../StatusFlag/statusColor";
import { StatusFlag } from "../StatusFlag/StatusFlag";
import styles from "./LiveShowInfo.module.css";

interface Props {
  show: LiveShow;
  openLiveShow: () => void;
}

/** The cover, which opens the show, and the facts about it. */
export function LiveShowInfo({ show, openLiveShow }: Props) {
  // A missing `liveStatus` is looked up as 0, since undefined can't serve as an index.
  const { url, title, liveStatus = 0, liveStatusStr, startTimeStr, speaker, briefIntroduction, liveUrl } = show;
  // The flag's text comes from `liveStatusStr` and its colour from the status. A status such as 9,
  // which the table doesn't know, still gets a flag, in orange.
  const color = enumType.LiveShowStatus[liveStatus]?.color ?? statusColor.orange;
  // Without a `liveUrl` the cover has no play icon and doesn't dim when pressed, but it still
  // calls `openLiveShow`.
  return (
    <section className={styles.info}>
      <BaseTouchable className={styles.cover} aria-label="观看直播" activeOpacity={liveUrl ? 0.8 : 1} onPress={openLiveShow}>
        <Image className={styles.picture} source={{ uri: url }} />
        <img className={styles.shade} src={image.discovery.liveShow.gradient} alt="" />
        {liveStatusStr && (
          <span className={styles.status}>
            <StatusFlag side="left" text={liveStatusStr} color={color} />
          </span>
        )}
        {liveUrl && <img className={styles.play} src={image.discovery.liveShow.play} alt="" />}
      </BaseTouchable>
      <div className={styles.texts}>
        <h1>{title || "-"}</h1>
        <dl>
          <dt>直播时间</dt>
          <dd>{startTimeStr || "-"}</dd>
          {speaker && (
            <>
              <dt>主讲人</dt>
              <dd>{speaker}</dd>
            </>
          )}
        </dl>
        {briefIntroduction && <p>{briefIntroduction}</p>}
      </div>
    </section>
  );
}

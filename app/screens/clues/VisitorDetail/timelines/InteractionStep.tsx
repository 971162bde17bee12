/*
 * Turns one browse record into a step of the timeline: its time, a sentence about what was done,
 * and its figures. The sentence joins the verb from visitWords, the name of the content and, for
 * some forwards, the channel. Which figures follow depends on the record's type and is decided in
 * figuresOf, so the markup treats all kinds alike.
 */
import { contentName } from "@/cards/contentName";
import { visitWords } from "@/cards/visitWords";
import { autoConvertTime, convertDate } from "@/common/displayText";
import type { BrowseRecord } from "@/net/records/BrowseRecord";
import styles from "./VisitorTimelines.module.css";

/** A visit or a forward by the visitor. */
export function InteractionStep({ interaction }: { interaction: BrowseRecord }) {
  const { type, realm, title, accessTime } = interaction;
  const { did, way } = visitWords("interactions", type);
  return (
    <article className={styles.step}>
      <time>{convertDate(accessTime, "yyyymmddhhmm") ?? "-"}</time>
      <p>
        {did}
        {contentName(realm, title)}
        {way && <small>{way}</small>}
      </p>
      {figuresOf(interaction).map(({ label, text }) => (
        <div key={label}>
          <small>{label}</small>
          {text}
        </div>
      ))}
    </article>
  );
}

interface Figure {
  /**
   * Also serves as the React key, so the labels within one step must differ.
   */
  label: string;
  text: string;
}

/** Returns the number of visitors for a forward, and the duration and number of visits for a visit. */
function figuresOf({ type, accessUserCount, duration, accessCount }: BrowseRecord): Figure[] {
  // Only a missing duration becomes a dash; 0 is still formatted as a time.
  const time = duration === undefined ? "-" : autoConvertTime(duration, true);
  switch (type) {
    case "SHARE":
    case "SHARE_CHAT":
    case "SHARE_MOMENTS":
      // A missing count reads as "0人" here, while a visit count of 0 becomes "-" below.
      return [{ label: "访客人数：", text: `${accessUserCount ?? 0}人` }];
    case "VIEW":
      return [
        { label: "浏览时长：", text: time },
        { label: "浏览次数：", text: accessCount ? `${accessCount}次` : "-" },
      ];
    // Takes records without a type, which show a bare duration: 9 seconds become "09秒" with no
    // label.
    default:
      return [{ label: "", text: time }];
  }
}

/*
 * Draws an article as one pressable row, with title and source beside a picture. A press hands the
 * whole article back to the parent, which decides what to open.
 */
import type { CSSProperties } from "react";
import { convertDate, image } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import type { ArticleSummary } from "@/net/records/Article";
import { Image } from "@/uiKit";
import styles from "./Content.module.css";

interface ContentProps {
  content: ArticleSummary;
  onPress?: (content: ArticleSummary) => void;
  style?: CSSProperties;
}

/**
 * Serves both as the category to compare with and as the text of the sticker, so changing it
 * affects both.
 */
const INSURANCE = "保险";

/** An article in a list of news. */
export function Content({ content, onPress, style }: ContentProps) {
  // An empty `pictureUrl` counts as missing and gives the default picture. A missing time or
  // author becomes a dash.
  const { title, author, pictureUrl, releaseTime, subscribeCategory } = content;
  return (
    <BaseTouchable className={styles.article} style={style} activeOpacity={0.8} onPress={() => onPress?.(content)}>
      <span className={styles.texts}>
        <span className={styles.title} data-lines={2}>
          {subscribeCategory === INSURANCE && <span className={styles.sticker}>{INSURANCE}</span>}
          {title}
        </span>
        <span className={styles.source} data-lines={1}>
          {convertDate(releaseTime, "mm/dd hhmm") ?? "-"} | {author || "-"}
        </span>
      </span>
      <Image className={styles.picture} source={pictureUrl ? { uri: pictureUrl } : image.discovery.defaultNews} />
    </BaseTouchable>
  );
}

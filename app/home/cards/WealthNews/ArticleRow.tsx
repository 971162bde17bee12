/*
 * Draws one wealth article as a pressable row, with its title, day and channel beside a cover
 * picture.
 */
import { image, StringFormat } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import { RemotePicture } from "@/components/Image/RemotePicture";
import type { WealthArticle } from "@/net/records/WealthArticle";
import styles from "./ArticleRow.module.css";

/**
 * Asks the image storage for a cropped cover of 300 by 225 pixels. It starts with "?", so it can
 * only follow an address that has no query yet.
 */
const coverQuery = "?x-oss-process=image/resize,m_fill,h_225,w_300/rounded-corners,r_4/format,png";

export function ArticleRow({ article, onPress }: { article: WealthArticle; onPress: () => void }) {
  const { title, avatar, channel, timePublished } = article;
  const day = StringFormat.yearFormat(timePublished);
  return (
    <BaseTouchable className={styles.article} onPress={onPress}>
      <span className={styles.text}>
        <strong>{title || "-"}</strong>
        <span className={styles.source}>
          {day && <span>{day}</span>}
          {channel && <span>{shortened(channel)}</span>}
        </span>
      </span>
      <span className={styles.cover}>
        <RemotePicture uri={avatar ? avatar + coverQuery : image.discovery.defaultNews} />
      </span>
    </BaseTouchable>
  );
}

const CHANNEL_LENGTH = 9;
/**
 * A channel of 8 characters stays whole; one of 12 is cut to its first 9, followed by dots.
 */
const shortened = (channel: string) => (channel.length < CHANNEL_LENGTH ? channel : `${channel.slice(0, CHANNEL_LENGTH)}...`);

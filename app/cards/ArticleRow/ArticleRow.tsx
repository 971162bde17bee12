import { image, oss, StringFormat } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import { RemotePicture } from "@/components/Image/RemotePicture";
import { useToday } from "@/components/useToday";
import type { DateValue } from "@/net/records/DateValue";
import styles from "./ArticleRow.module.css";

interface Props {
  title?: string;
  /** The time of publication. It is shown as a date, without the current year. */
  time?: DateValue;
  /** A text that replaces this date. */
  day?: string;
  /** The author or the publisher. */
  source?: string;
  /** The number of readers. */
  readers?: string;
  /** The address of the cover picture. */
  picture?: string;
  /** Left out if the article can't be opened. */
  onPress?: () => void;
}

const coverRequest = "resize,m_fill,h_225,w_300/rounded-corners,r_4/format,png";

export function ArticleRow({ title, time, day = StringFormat.yearFormat(time), source, readers, picture, onPress }: Props) {
  useToday();
  const content = (
    <>
      <span className={styles.text}>
        <strong data-lines={2}>{title || "-"}</strong>
        <span className={styles.source}>
          {day && <span>{day}</span>}
          {source && <span>{source}</span>}
          {readers && <span>{readers}人阅读</span>}
        </span>
      </span>
      <span className={styles.cover}>
        <RemotePicture uri={picture ? oss.processed(picture, coverRequest) : image.discovery.defaultNews} />
      </span>
    </>
  );
  if (!onPress) return <div className={styles.article}>{content}</div>;
  return (
    <BaseTouchable isRow className={styles.article} onPress={onPress}>
      {content}
    </BaseTouchable>
  );
}

/*
 * Draws an article as a pressable row from separate fields instead of a whole record, so that
 * cards with different kinds of records can use it.
 */
import { image, StringFormat } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import { RemotePicture } from "@/components/Image/RemotePicture";
import type { DateValue } from "@/net/records/DateValue";
import styles from "./ArticleRow.module.css";

interface Props {
  title?: string;
  time?: DateValue;
  /** Who has written or published it. */
  source?: string;
  /** The address of its cover. */
  picture?: string;
  onPress: () => void;
}

/**
 * Begins the query itself, so a cover's address must come without one.
 */
const coverQuery = "?x-oss-process=image/resize,m_fill,h_225,w_300/rounded-corners,r_4/format,png";

/**
 * Only the press handler is required. Without a title the row shows a dash, without a cover it
 * shows the default news picture, and a missing day or source is left out.
 */
export function ArticleRow({ title, time, source, picture, onPress }: Props) {
  const day = StringFormat.yearFormat(time);
  return (
    <BaseTouchable isRow className={styles.article} onPress={onPress}>
      <span className={styles.text}>
        <strong>{title || "-"}</strong>
        <span className={styles.source}>
          {day && <span>{day}</span>}
          {source && <span>{source}</span>}
        </span>
      </span>
      <span className={styles.cover}>
        <RemotePicture uri={picture ? picture + coverQuery : image.discovery.defaultNews} />
      </span>
    </BaseTouchable>
  );
}

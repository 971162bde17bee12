import { image, oss } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import { RemotePicture } from "@/components/Image/RemotePicture";
import styles from "./ArticleRow.module.css";

interface Props {
  title?: string;
  /** The day of publication. */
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

export function ArticleRow({ title, day, source, readers, picture, onPress }: Props) {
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

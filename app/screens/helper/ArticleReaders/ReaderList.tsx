import { convertDate, image } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import type { ContentReader } from "@/net/records/OwnerContent";
import { RoundPicture } from "@/uiKit";
import styles from "./ArticleReaders.module.css";

type Wechat = NonNullable<ContentReader["wechat"]>;

interface Props {
  /** Null if they can't be loaded. */
  readers: ContentReader[] | null;
  /** The total number of readers, including those that aren't shown yet. */
  count: number;
  onPress: (wechat: Wechat) => void;
  /** Missing if all readers are shown. */
  onShowMore?: () => void;
  onRetry: () => void;
}

export function ReaderList({ readers, count, onPress, onShowMore, onRetry }: Props) {
  if (!readers)
    return (
      <BaseTouchable isRow className={styles.more} onPress={onRetry}>
        读者加载失败，点击重试
      </BaseTouchable>
    );
  return (
    <section className={styles.readers}>
      <h2>
        有<b>{count}</b>个微信用户阅读了您分享的文章
      </h2>
      {readers.map((reader, index) => (
        <Reader key={index} reader={reader} onPress={onPress} />
      ))}
      {onShowMore && (
        <BaseTouchable isRow className={styles.more} onPress={onShowMore}>
          查看更多
        </BaseTouchable>
      )}
    </section>
  );
}

/** The row of a reader. It can't be pressed if the reader has no WeChat record. */
function Reader({ reader: { wechat, timeLastUpdated }, onPress }: { reader: ContentReader; onPress: Props["onPress"] }) {
  const content = (
    <>
      <RoundPicture uri={wechat?.avatar} size={40} pixels={120} />
      <span className={styles.texts}>
        <strong data-lines={1}>{wechat?.nickname}</strong>
        <time>{convertDate(timeLastUpdated, "cnmmddhhmm")}</time>
      </span>
    </>
  );
  if (!wechat?.id) return <div className={styles.reader}>{content}</div>;
  return (
    <BaseTouchable isRow className={styles.reader} onPress={() => onPress(wechat)}>
      {content}
      <img src={image.icon.enter} alt="" />
    </BaseTouchable>
  );
}

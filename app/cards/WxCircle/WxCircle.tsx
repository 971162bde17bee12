import { convertDate } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import { useFolding } from "@/components/Text/useFolding";
import { useRenderEachMinute } from "@/components/useRenderEachMinute";
import type { MomentsPost } from "@/net/records/MomentsPost";
import { RoundPicture, Image } from "@/uiKit";
import { FeedArticleRow } from "../feed/FeedArticleRow";
import { useLastForward } from "../feed/forwards";
import { picturesOf } from "../feed/picturesOf";
import styles from "./WxCircle.module.css";

interface Props {
  data: MomentsPost;
  onPressForward: (post: MomentsPost) => void;
  onPressArticle: (post: MomentsPost) => void;
  onPressImage: (pictures: string[], index: number) => void;
}

/** A ready-made post for WeChat's moments. Without an author or a picture, it is unfinished and isn't shown. */
export function WxCircle({ data, onPressForward, onPressArticle, onPressImage }: Props) {
  useRenderEachMinute();
  const { author, comment, uri, title, avatar } = data;
  const { timeShared, userName } = useLastForward(data);
  const pictures = picturesOf({ avatar });
  // Adds the adviser's first forward, which the list doesn't count until it is loaded again.
  const shareNumber = (data.shareNumber ?? 0) + (timeShared && !data.timeShared ? 1 : 0);
  if (!author || pictures.length === 0) return null;
  return (
    <article className={styles.post}>
      <RoundPicture uri={author.avatar} size={40} />
      <div className={styles.column}>
        <strong className={styles.name} data-lines={1}>
          {author.name}
        </strong>
        {comment && <PostComment key={comment} text={comment} />}
        <div className={styles.content}>
          {uri ? (
            <FeedArticleRow article={{ title, avatar }} onPress={() => onPressArticle(data)} />
          ) : (
            <PostPictures pictures={pictures} onPress={(index) => onPressImage(pictures, index)} />
          )}
        </div>
        {timeShared && <p className={styles.note}>{[convertDate(timeShared, "cnhhmm"), userName].filter(Boolean).join(" ")}</p>}
        <footer className={styles.footer}>
          <BaseTouchable className={styles.forward} onPress={() => onPressForward(data)}>
            一键转发
          </BaseTouchable>
          {shareNumber > 0 && <span className={styles.note}>{shareNumber}人已转发</span>}
        </footer>
      </div>
    </article>
  );
}

/** A post's own pictures, three in a row. A single one has portrait format, like a poster. */
const PostPictures = ({ pictures, onPress }: { pictures: string[]; onPress: (index: number) => void }) => (
  <div className={styles.pictures} data-single={pictures.length === 1 || undefined}>
    {pictures.map((uri, index) => (
      <BaseTouchable key={index} aria-label={`第${index + 1}张图片`} onPress={() => onPress(index)}>
        <Image source={{ uri }} />
      </BaseTouchable>
    ))}
  </div>
);

/** The post's text. Forwarding the post copies the whole text, but advisers can also select a part of it. */
function PostComment({ text }: { text: string }) {
  const { ref, isFolded, isCut, toggle } = useFolding<HTMLParagraphElement>();
  return (
    <>
      <p ref={ref} className={styles.comment} data-lines={isFolded ? 6 : undefined}>
        {text}
      </p>
      {isCut && (
        <BaseTouchable className={styles.toggle} aria-expanded={!isFolded} debounceMillisecond={0} onPress={toggle}>
          {isFolded ? "展开" : "收起"}
        </BaseTouchable>
      )}
    </>
  );
}

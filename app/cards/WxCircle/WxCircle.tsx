import { convertDate } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import { useToday } from "@/components/useToday";
import type { MomentsPost } from "@/net/records/MomentsPost";
import { RoundPicture } from "@/uiKit";
import { FeedArticleRow } from "../feed/FeedArticleRow";
import { useLastForward } from "../feed/forwards";
import { picturesOf } from "../feed/picturesOf";
import { PostComment } from "./PostComment";
import { PostPictures } from "./PostPictures";
import styles from "./WxCircle.module.css";

interface Props {
  data: MomentsPost;
  onPressForward: (post: MomentsPost) => void;
  onPressArticle: (post: MomentsPost) => void;
  onPressImage: (pictures: string[], index: number) => void;
}

/** A ready-made post for WeChat's moments. One without an author or a picture isn't finished, and doesn't show. */
export function WxCircle({ data, onPressForward, onPressArticle, onPressImage }: Props) {
  useToday();
  const { author, comment, uri, title, avatar } = data;
  const { timeShared, userName } = useLastForward(data);
  const pictures = picturesOf({ avatar });
  // Until the list is loaded again it doesn't count the forward that it has just seen.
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

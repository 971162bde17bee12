import type { CSSProperties, ReactNode } from "react";
import { convertDate, image } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import { useToday } from "@/components/useToday";
import type { FeedItem } from "@/net/records/FeedItem";
import { Image } from "@/uiKit";
import { noteShared, type ForwardInfo, useLastForward } from "./forwards";
import { shareNote } from "./shareNote";
import styles from "./FeedItemFrame.module.css";

interface Props {
  data: FeedItem;
  shareTitle?: string;
  wrapStyle?: CSSProperties;
  /** Brings nothing when nothing was shared. */
  onSharePress: () => Promise<ForwardInfo | undefined>;
  /** What the entry passes on. */
  children?: ReactNode;
}

/** An entry of the moments: whose it is, its text, and the button that shares it. */
export function FeedItemFrame({ data, shareTitle = "一键获客", wrapStyle, onSharePress, children }: Props) {
  useToday();
  const forward = useLastForward(data);
  const { id, author, timeCreated, comment } = data;

  const handleSharePress = async () => {
    const shared = await onSharePress();
    if (shared) noteShared(id, shared);
  };

  return (
    <article className={styles.frame} style={wrapStyle}>
      <Image source={author?.avatar ? { uri: author.avatar } : image.profile.defaultAvatar} className={styles.author} />
      <div className={styles.column}>
        <strong className={styles.name} data-lines={1}>
          {author?.name}
        </strong>
        <time className={styles.date}>{convertDate(timeCreated, "mmddhhmm")}</time>
        {comment && <p className={styles.comment}>{comment}</p>}
        {children}
        <footer className={styles.footer}>
          <span className={styles.note} data-lines={1}>
            {shareNote(forward)}
          </span>
          <BaseTouchable className={styles.share} onPress={() => void handleSharePress()}>
            {shareTitle}
          </BaseTouchable>
        </footer>
      </div>
    </article>
  );
}

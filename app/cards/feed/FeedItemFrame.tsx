import type { CSSProperties, ReactNode } from "react";
import { convertDate, image, asString } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import { useRenderEachMinute } from "@/components/useRenderEachMinute";
import type { FeedItem } from "@/net/records/FeedItem";
import { Image } from "@/uiKit";
import { markAsForwarded, type ForwardInfo, useLastForward } from "./forwards";
import styles from "./FeedItemFrame.module.css";

const suffix = "转发过";
const MAX_NAME_LENGTH = 6;

interface Props {
  data: FeedItem;
  shareTitle?: string;
  wrapStyle?: CSSProperties;
  /** Resolves to undefined if nothing was shared. */
  onSharePress: () => Promise<ForwardInfo | undefined>;
  /** The content of the entry. */
  children?: ReactNode;
}

/** The frame of an entry: its author, its text, and the button that shares it. */
export function FeedItemFrame({ data, shareTitle = "一键获客", wrapStyle, onSharePress, children }: Props) {
  useRenderEachMinute();
  const forward = useLastForward(data);
  const { id, author, timeCreated, comment } = data;

  const handleSharePress = async () => {
    const shared = await onSharePress();
    if (shared) markAsForwarded(id, shared);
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

/** Returns who forwarded an entry last, and when: "林晓峰 5分钟前 转发过". Returns undefined if nobody has. */
function shareNote({ userName, timeShared }: Pick<FeedItem, "userName" | "timeShared">): string | undefined {
  const note = asString(userName);
  if (!note || !timeShared) return undefined;
  const name = Array.from(note.replace(/\s?转发过$/, ""));
  const shown = name.length > MAX_NAME_LENGTH ? `${name.slice(0, MAX_NAME_LENGTH).join("")}...` : name.join("");
  return [shown, convertDate(timeShared, "cnhhmm"), suffix].filter(Boolean).join(" ");
}

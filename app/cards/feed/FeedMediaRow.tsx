import { useEffect, useState } from "react";
import type { User } from "@/common/User";
import type { FeedItem } from "@/net/records/FeedItem";
import { FeedArticleRow } from "./FeedArticleRow";
import type { FeedContent } from "./FeedContent";
import { getMediaDetail } from "./getMediaDetail";
import styles from "./FeedArticleRow.module.css";

interface Props {
  article: FeedItem;
  context: { user: User };
  /** Told the entry with what is known of its content. */
  onPress: (content: FeedContent) => void;
}

/** A course, live show or generated article, which has its title and picture from its own detail. */
export function FeedMediaRow({ article, context: { user }, onPress }: Props) {
  const [answer, setAnswer] = useState<{ content?: FeedContent }>();

  useEffect(() => {
    let isCurrent = true;
    void getMediaDetail(article, user).then((content) => isCurrent && setAnswer({ content }));
    return () => void (isCurrent = false);
  }, [article, user]);

  if (!answer) return <div className={styles.row} />;
  const { content } = answer;
  return content ? <FeedArticleRow article={content} onPress={() => onPress(content)} /> : null;
}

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

interface Answer {
  /** Nothing where it can't be had. */
  content?: FeedContent;
}

/** By the entries themselves: a list draws a row anew whenever that comes back into view. A refresh brings other entries. */
const answers = new WeakMap<FeedItem, Answer>();

async function answerFor(article: FeedItem, user: User): Promise<Answer> {
  const known = answers.get(article);
  if (known) return known;
  const answer = { content: await getMediaDetail(article, user) };
  if (answer.content) answers.set(article, answer);
  return answer;
}

/** A course, live show or generated article, which has its title and picture from its own detail. */
export function FeedMediaRow({ article, context: { user }, onPress }: Props) {
  const [answer, setAnswer] = useState(() => answers.get(article));

  useEffect(() => {
    let isCurrent = true;
    void answerFor(article, user).then((found) => isCurrent && setAnswer(found));
    return () => void (isCurrent = false);
  }, [article, user]);

  if (!answer) return <div className={styles.row} />;
  const { content } = answer;
  return content ? <FeedArticleRow article={content} onPress={() => onPress(content)} /> : null;
}

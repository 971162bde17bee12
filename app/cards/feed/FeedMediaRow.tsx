import { useEffect, useRef } from "react";
import type { User } from "@/common/User";
import type { ApiResult } from "@/net/call";
import type { FeedItem } from "@/net/records/FeedItem";
import { useQuery } from "@/screen/useQuery";
import { FeedArticleRow } from "./FeedArticleRow";
import type { FeedContent } from "./getMediaDetail";
import { getMediaDetail } from "./getMediaDetail";
import styles from "./FeedArticleRow.module.css";

interface Props {
  article: FeedItem;
  context: { user: User };
  /** Called with the entry and the details of its content. */
  onPress: (content: FeedContent) => void;
}

/**
 * The replies by entry, so that a row that scrolls back into view has its content at once. After a refresh, the entries are
 * new objects, and their content is loaded again.
 */
const replies = new WeakMap<FeedItem, ApiResult<FeedContent>>();

async function loadContent(article: FeedItem, user: User): Promise<ApiResult<FeedContent>> {
  const known = replies.get(article);
  if (known) return known;
  const reply = await getMediaDetail(article, user);
  if (reply.success) replies.set(article, reply);
  return reply;
}

/** A course, live show or generated article. Its title and its picture are loaded from its own record. */
export function FeedMediaRow({ article, context: { user }, onPress }: Props) {
  const { data, isPending, query } = useQuery(() => loadContent(article, user));
  const loaded = useRef(article);
  useEffect(() => {
    if (loaded.current !== article) void query.reload();
    loaded.current = article;
  }, [article, query]);

  const content = data ?? replies.get(article)?.data;
  if (content) return <FeedArticleRow article={content} onPress={() => onPress(content)} />;
  return isPending ? <div className={styles.row} /> : null;
}

import type { Ref } from "react";
import { FailureView } from "@/components/EmptyView/FailureView";
import type { PageToAppMessage } from "@/components/WebView/messages";
import { WebView } from "@/components/WebView/WebView";
import type { WebViewHandle } from "@/components/WebView/WebViewProps";
import type { Article } from "./Article";
import styles from "./ArticleBlock.module.css";

interface Props {
  ref: Ref<WebViewHandle>;
  /** Undefined while it is loading, null if it can't be read. */
  article?: Article | null;
  onMessage: (message: PageToAppMessage) => void;
  onRetry: () => void;
}

/** Returns true for the platform's own articles, whose text includes the title. */
const hasTitle = ({ description }: Article) => description.includes('id="activity-name"');

/** Shows the article as its readers see it. The text can be edited. */
export function ArticleBlock({ ref, article, onMessage, onRetry }: Props) {
  if (article === null)
    return (
      <div className={styles.failure}>
        <FailureView msg="文章加载失败" onRetry={onRetry} />
      </div>
    );
  if (!article) return null;
  const { title, authorName, description } = article;
  return (
    <section className={styles.article}>
      {!hasTitle(article) && (
        <header className={styles.head}>
          <h2>{title}</h2>
          {authorName}
        </header>
      )}
      <WebView ref={ref} source="edit_content" data={{ description }} scrollEnabled={false} disableHyperlink handleMessage={onMessage} />
    </section>
  );
}

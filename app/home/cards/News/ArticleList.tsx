import { ArticleRow } from "@/cards/ArticleRow/ArticleRow";
import { image, shortened, StringFormat } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import { EmptyView } from "@/components/EmptyView/EmptyView";
import type { ArticleRow as Article } from "@/net/records/Article";
import { type News, SHOWN } from "./loadNews";
import styles from "./ArticleList.module.css";

interface Props {
  reply: News["contents"][number];
  onPress: (article: Article) => void;
  onMore: () => void;
}

/** Nothing where the articles couldn't be had. */
export function ArticleList({ reply: { success, data: articles }, onPress, onMore }: Props) {
  if (!success || !articles) return null;
  if (articles.length === 0) return <EmptyView source={image.blank.article} />;
  return (
    <div className={styles.articles}>
      {articles.map((article) => (
        <ArticleRow
          key={article.id}
          title={article.title}
          day={StringFormat.yearFormat(article.releaseTime)}
          source={shortened(article.author, AUTHOR_LENGTH)}
          picture={article.pictureUrl}
          onPress={() => onPress(article)}
        />
      ))}
      {articles.length === SHOWN && (
        <BaseTouchable className={styles.more} onPress={onMore}>
          查看更多
        </BaseTouchable>
      )}
    </div>
  );
}

/** From so many characters on an author is shortened. */
const AUTHOR_LENGTH = 12;

import { image, StringFormat } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import { EmptyView } from "@/components/EmptyView/EmptyView";
import { RemotePicture } from "@/components/Image/RemotePicture";
import type { ArticleRow } from "@/net/records/Article";
import { type News, SHOWN } from "./loadNews";
import styles from "./ArticleList.module.css";

interface Props {
  reply: News["contents"][number];
  onPress: (article: ArticleRow) => void;
  onMore: () => void;
}

/** Nothing where the articles couldn't be had. */
export function ArticleList({ reply: { success, data: articles }, onPress, onMore }: Props) {
  if (!success || !articles) return null;
  if (articles.length === 0) return <EmptyView source={image.blank.article} />;
  return (
    <div data-rows>
      {articles.map((article) => (
        <Row key={article.id} article={article} onPress={() => onPress(article)} />
      ))}
      {articles.length === SHOWN && (
        <BaseTouchable className={styles.more} onPress={onMore}>
          查看更多
        </BaseTouchable>
      )}
    </div>
  );
}

const coverQuery = "?x-oss-process=image/resize,m_fill,h_225,w_300/rounded-corners,r_4/format,png";

function Row({ article, onPress }: { article: ArticleRow; onPress: () => void }) {
  const { title, author, pictureUrl, releaseTime } = article;
  return (
    <BaseTouchable className={styles.article} onPress={onPress}>
      <span className={styles.text}>
        <span className={styles.title}>{title}</span>
        <span className={styles.source}>
          <span>{StringFormat.yearFormat(releaseTime)}</span>
          {author && <span>{shortened(author)}</span>}
        </span>
      </span>
      {pictureUrl ? (
        <RemotePicture className={styles.cover} uri={pictureUrl + coverQuery} />
      ) : (
        <img className={styles.cover} src={image.discovery.defaultNews} alt="" />
      )}
    </BaseTouchable>
  );
}

const AUTHOR_LENGTH = 12;
const shortened = (author: string) => (author.length < AUTHOR_LENGTH ? author : `${author.slice(0, AUTHOR_LENGTH)}...`);

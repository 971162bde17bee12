/*
 * Loads and draws the first page of articles for one category. It reports presses to its parent,
 * which knows the other categories and opens the screens. The ref goes to useCardData, so that the
 * parent can refresh each list.
 */
import type { Ref } from "react";
import { ArticleRow } from "@/cards/ArticleRow/ArticleRow";
import { api, image, asArray, shortened } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import { EmptyView } from "@/components/EmptyView/EmptyView";
import type { ArticleCategory, ArticleSummary as Article } from "@/net/records/Article";
import type { CardHandle } from "../../engine/CardFactory";
import { CardPlaceholder } from "../../engine/CardPlaceholder";
import { mapReply } from "../../engine/mapReply";
import { useCardData } from "../../engine/useCardData";
import styles from "./ArticleList.module.css";

interface Props {
  ref?: Ref<CardHandle>;
  categoryId: ArticleCategory["id"];
  onPress: (article: Article) => void;
  onMore: () => void;
}

/** The number of articles shown for each category. */
const SHOWN = 5;
/**
 * The placeholder is as high as a full page: 5 * 107 = 535.
 */
const ROW_HEIGHT = 107;

/** Shows nothing if the articles couldn't be loaded. */
export function ArticleList({ ref, categoryId, onPress, onMore }: Props) {
  const load = async () => mapReply(await api.getContentList({ categoryId, pageNo: 1, pageSize: SHOWN }), asArray);
  // No error callback is given, so this list shows no message of its own when loading fails.
  const { data: articles, isPending } = useCardData(ref, load);
  if (isPending) return <CardPlaceholder height={SHOWN * ROW_HEIGHT} />;
  // No data and an empty list are different cases: a failure draws nothing, while a category that
  // really has no articles gets the empty picture.
  if (!articles) return null;
  if (articles.length === 0) return <EmptyView source={image.blank.article} />;
  // A full page of 5 suggests that there are more articles, so only then does the button for the
  // whole list appear. With 4 there is none.
  return (
    <div className={styles.articles}>
      {articles.map((article) => (
        <ArticleRow
          key={article.id}
          title={article.title}
          time={article.releaseTime}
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

/** Names with this many characters or more are shortened. */
const AUTHOR_LENGTH = 12;

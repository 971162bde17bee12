import { shortened, StringFormat } from "@/common";
import type { WealthArticle } from "@/net/records/WealthArticle";
import { ArticleRow } from "../ArticleRow/ArticleRow";

interface Props {
  article: Pick<WealthArticle, "title" | "avatar" | "channel" | "timePublished">;
  /** How many have read it. */
  readers?: string;
  onPress?: () => void;
}

/** From so many characters on a source is shortened. */
const SOURCE_LENGTH = 9;

export const WealthArticleRow = ({ article: { title, avatar, channel, timePublished }, readers, onPress }: Props) => (
  <ArticleRow
    title={title}
    day={StringFormat.yearFormat(timePublished)}
    source={shortened(channel, SOURCE_LENGTH)}
    readers={readers}
    picture={avatar}
    onPress={onPress}
  />
);

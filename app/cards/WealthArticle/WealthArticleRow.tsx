import { shortened } from "@/common";
import type { WealthArticle } from "@/net/records/WealthArticle";
import { ArticleRow } from "../ArticleRow/ArticleRow";

interface Props {
  article: Pick<WealthArticle, "title" | "avatar" | "channel" | "timePublished">;
  /** The number of readers. */
  readers?: string;
  onPress?: () => void;
}

/** Names with this many characters or more are shortened. */
const SOURCE_LENGTH = 9;

export const WealthArticleRow = ({ article: { title, avatar, channel, timePublished }, readers, onPress }: Props) => (
  <ArticleRow
    title={title}
    time={timePublished}
    source={shortened(channel, SOURCE_LENGTH)}
    readers={readers}
    picture={avatar}
    onPress={onPress}
  />
);

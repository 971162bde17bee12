import { shortened, StringFormat } from "@/common";
import { useToday } from "@/components/useToday";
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

export function WealthArticleRow({ article: { title, avatar, channel, timePublished }, readers, onPress }: Props) {
  useToday();
  return (
    <ArticleRow
      title={title}
      day={StringFormat.yearFormat(timePublished)}
      source={shortened(channel, SOURCE_LENGTH)}
      readers={readers}
      picture={avatar}
      onPress={onPress}
    />
  );
}

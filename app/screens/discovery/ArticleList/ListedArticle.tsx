import { ArticleRow } from "@/cards/ArticleRow/ArticleRow";
import { shortened, StringFormat } from "@/common";
import { useToday } from "@/components/useToday";
import type { DateValue } from "@/net/records/DateValue";
import styles from "./ListedArticle.module.css";

interface Props {
  title: string;
  author?: string;
  time?: DateValue;
  /** The address of the cover picture. */
  picture?: string;
  last: boolean;
  onPress: () => void;
}

/** Names with at least this many characters are shortened. */
const AUTHOR_LENGTH = 12;

export function ListedArticle({ title, author, time, picture, last, onPress }: Props) {
  useToday();
  return (
    <div className={styles.row} data-last={last}>
      <ArticleRow
        title={title}
        day={StringFormat.yearFormat(time)}
        source={shortened(author, AUTHOR_LENGTH)}
        picture={picture}
        onPress={onPress}
      />
    </div>
  );
}

import { ArticleRow } from "@/cards/ArticleRow/ArticleRow";
import { shortened } from "@/common";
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

export const ListedArticle = ({ title, author, time, picture, last, onPress }: Props) => (
  <div className={styles.row} data-last={last}>
    <ArticleRow title={title} time={time} source={shortened(author, AUTHOR_LENGTH)} picture={picture} onPress={onPress} />
  </div>
);

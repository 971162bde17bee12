import { BaseTouchable } from "@/components/baseControls";
import { Image } from "@/uiKit";
import { educationPictures } from "../educationPictures";
import type { FeedContent } from "./getMediaDetail";
import { picturesOf } from "./picturesOf";
import styles from "./FeedArticleRow.module.css";

interface Props {
  article: Partial<Pick<FeedContent, "media" | "title" | "type" | "avatar">>;
  onPress: () => void;
}

/** The content of an entry, as a small picture and a title. */
export function FeedArticleRow({ article, onPress }: Props) {
  const [uri] = picturesOf(article);
  return (
    <BaseTouchable className={styles.row} onPress={onPress}>
      <span className={styles.picture}>
        <Image source={uri ? { uri } : article.type && educationPictures[article.type]} />
      </span>
      <span className={styles.title} data-lines={2}>
        {article.title || "-"}
      </span>
    </BaseTouchable>
  );
}

/*
 * Draws an article as one large button, a picture with its title. A missing or empty picture gives
 * way to a stock image, and such a title to a dash.
 */
import { image } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import { RemotePicture } from "@/components/Image/RemotePicture";
import type { WealthArticle } from "@/net/records/WealthArticle";
import styles from "./HeadArticle.module.css";

export const HeadArticle = ({ article, onPress }: { article: WealthArticle; onPress: () => void }) => (
  <BaseTouchable className={styles.head} onPress={onPress}>
    <RemotePicture uri={article.avatar || image.service.fortuneNews.empty} />
    <span className={styles.title}>{article.title || "-"}</span>
  </BaseTouchable>
);

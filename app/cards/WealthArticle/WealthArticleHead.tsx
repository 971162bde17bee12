import { image } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import { RemotePicture } from "@/components/Image/RemotePicture";
import type { WealthArticle } from "@/net/records/WealthArticle";
import styles from "./WealthArticleHead.module.css";

interface Props {
  article: Pick<WealthArticle, "title" | "avatar">;
  /** In pixels of the design, which is 375 px wide. */
  height: number;
  /** Left out if the article can't be opened. */
  onPress?: () => void;
}

/** The first article of a list: its cover, with the title over the lower edge. */
export function WealthArticleHead({ article: { title, avatar }, height, onPress }: Props) {
  const look = { className: styles.head, style: { height: `calc(${height} * var(--unit))` } };
  const content = (
    <>
      <RemotePicture uri={avatar || image.service.fortuneNews.empty} />
      <span className={styles.title} data-lines={1}>
        {title || "-"}
      </span>
    </>
  );
  if (!onPress) return <div {...look}>{content}</div>;
  return (
    <BaseTouchable {...look} onPress={onPress}>
      {content}
    </BaseTouchable>
  );
}

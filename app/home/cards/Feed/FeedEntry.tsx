/*
 * Draws one post in a common frame and chooses the view inside it by the post's `media`. The frame
 * handles sharing, and the view reports presses through the callbacks, so nothing is opened or
 * tracked here.
 */
import type { FeedContent } from "@/cards/feed/FeedContent";
import type { ShareResult } from "@/cards/feed/FeedItemFrame";
import { Article, Container, Media, Picture } from "@/cards/feed/feedViews";
import type { FeedItem } from "@/net/records/FeedItem";
import type { CardContext } from "../../engine/CardPage";
import styles from "./FeedEntry.module.css";

interface Props {
  item: FeedItem;
  context: CardContext;
  shareTitle?: string;
  /**
   * May resolve to undefined, so there isn't a result for every press.
   */
  onShare: () => Promise<ShareResult | undefined>;
  /**
   * An article passes the post itself, while `Media` decides what content it hands over.
   */
  onPress: (content: FeedContent) => void;
  /**
   * Gets a list of pictures together with an index into it.
   */
  onPressPicture: (pictures: string[], index: number) => void;
}

/** One entry of the moments, with what it passes on. */
export function FeedEntry({ item, context, shareTitle, onShare, onPress, onPressPicture }: Props) {
  const { media } = item;
  // Any other kind, and a post without `media`, falls through to the picture view.
  return (
    <div className={styles.entry}>
      <Container data={item} shareTitle={shareTitle} onSharePress={onShare}>
        {media === "HEADLINE" || media === "ARTICLE" ? (
          <Article article={item} onPress={() => onPress(item)} />
        ) : media === "GENE_ARTICLE" || media === "LIVE" || media === "TEACH" ? (
          <Media article={item} context={context} onPress={onPress} />
        ) : (
          <Picture content={item} handlePictureItemPress={onPressPicture} />
        )}
      </Container>
    </div>
  );
}

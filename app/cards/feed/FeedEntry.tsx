import type { User } from "@/common/User";
import type { FeedItem } from "@/net/records/FeedItem";
import type { FeedActions } from "./feedActions";
import { Article, Container, Media, Picture } from "./feedViews";
import styles from "./FeedEntry.module.css";

interface Props {
  item: FeedItem;
  isFirst: boolean;
  context: { user: User };
  shareTitle?: string;
  actions: FeedActions;
}

/** An entry of the feed: a ready-made post that advisers can forward. */
export function FeedEntry({ item, isFirst, context, shareTitle, actions: { share, open, showPicture } }: Props) {
  const { media } = item;
  return (
    <div className={isFirst ? undefined : styles.further}>
      <Container data={item} shareTitle={shareTitle} onSharePress={() => share(item)}>
        {media === "HEADLINE" || media === "ARTICLE" ? (
          <Article article={item} onPress={() => open(item)} />
        ) : media === "GENE_ARTICLE" || media === "LIVE" || media === "TEACH" ? (
          <Media article={item} context={context} onPress={open} />
        ) : (
          <Picture content={item} handlePictureItemPress={(pictures, index) => showPicture(item, pictures, index)} />
        )}
      </Container>
    </div>
  );
}

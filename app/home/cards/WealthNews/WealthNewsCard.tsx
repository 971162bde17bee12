/*
 * Loads the latest wealth articles and lays them out as one large article with rows below it. The
 * factory binds loading, tracking and navigation to its configuration and page, and the component
 * it returns only reads the loaded articles and chooses between placeholder, nothing and the full
 * card.
 */
import { WealthArticleHead } from "@/cards/WealthArticle/WealthArticleHead";
import { WealthArticleRow } from "@/cards/WealthArticle/WealthArticleRow";
import { api, asArray, screenName, track } from "@/common";
import type { WealthArticle } from "@/net/records/WealthArticle";
import type { CardFactory } from "../../engine/CardFactory";
import { CardPlaceholder } from "../../engine/CardPlaceholder";
import { mapReply } from "../../engine/mapReply";
import { useCardData } from "../../engine/useCardData";
import { CardFrame } from "../parts/CardFrame";
import styles from "./WealthNewsCard.module.css";

/** The height of the first article's picture, in units of the design. */
const HEAD_HEIGHT = 128;
/**
 * Only the picture's share scales with the unit; the rest of the height is fixed.
 */
const HEIGHT = `calc(391px + ${HEAD_HEIGHT} * var(--unit))`;

/** The newest articles on wealth management: one with a large picture, and up to three below it. */
export const WealthNewsCard: CardFactory = (config, { context, pushModal }) => {
  const load = async () => {
    const reply = await api.selectFortunePageByTagId({ start: 1, limit: 4, field: "createTime", direction: "desc" });
    // An empty list becomes undefined, so a refresh that brings nothing leaves the earlier
    // articles in place. The slice holds the card to four even if the reply has more, as with the
    // five in the test.
    return mapReply(reply, (articles) => (articles?.length ? asArray(articles).slice(0, 4) : undefined));
  };
  const openAll = () => {
    track.point({ config }, "more_press");
    pushModal(screenName.SERVICE_WEALTH_LIST, { context });
  };
  const open = ({ id, title }: WealthArticle) => {
    track.point({ config, item: { content_title: title, action: id } }, "item_press");
    pushModal(screenName.SERVICE_WEALTH_DETAIL, { id, context });
  };

  return function WealthNews({ ref }) {
    const { data: articles = [], isPending } = useCardData(ref, load);
    if (isPending) return <CardPlaceholder height={HEIGHT} />;
    // Four articles give one head and three rows. A single article leaves no rows, and the card
    // then draws nothing.
    const [head, ...others] = articles;
    if (!head || others.length === 0) return null;
    return (
      <CardFrame title="财富干货" onMore={openAll} pressesHeading>
        <WealthArticleHead article={head} height={HEAD_HEIGHT} onPress={() => open(head)} />
        <div className={styles.others}>
          {others.map((article) => (
            <WealthArticleRow key={article.id} article={article} onPress={() => open(article)} />
          ))}
        </div>
      </CardFrame>
    );
  };
};

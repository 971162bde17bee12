import { api, screenName, track } from "@/common";
import type { CardFactory } from "@/home/engine/CardFactory";
import { CardPlace } from "@/home/engine/CardPlace";
import { useCardData } from "@/home/engine/useCardData";
import type { WealthArticle } from "@/net/records/WealthArticle";
import { CardFrame } from "../parts/CardFrame";
import { recordsOf } from "../parts/recordsOf";
import { ArticleRow } from "./ArticleRow";
import { HeadArticle } from "./HeadArticle";

const HEIGHT = "calc(86px + 433 * var(--unit))";

/** The newest articles on how to handle one's wealth: one with a large picture, and up to three below it. */
export const WealthNewsCard: CardFactory = (config, { context, pushModal }) => {
  /** A reply without articles counts as none: what shows stays. */
  const load = async () => {
    const reply = await api.selectFortunePageByTagId({ start: 1, limit: 4, field: "createTime", direction: "desc" });
    const data = recordsOf(reply, 4);
    return { success: data.length > 0, data };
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
    if (isPending) return <CardPlace height={HEIGHT} />;
    const [head, ...others] = articles;
    if (!head || others.length === 0) return null;
    return (
      <CardFrame title="财富干货" onMore={openAll} pressesHeading>
        <HeadArticle article={head} onPress={() => open(head)} />
        {others.map((article) => (
          <ArticleRow key={article.id} article={article} onPress={() => open(article)} />
        ))}
      </CardFrame>
    );
  };
};

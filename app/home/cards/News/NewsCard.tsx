import { useRef, useState } from "react";
import { track } from "@/common";
import { articleTarget } from "@/links/articleTarget";
import type { ArticleRow } from "@/net/records/Article";
import type { CardFactory } from "../../engine/CardFactory";
import { CardPlace } from "../../engine/CardPlace";
import { useCardData } from "../../engine/useCardData";
import { ArticleList } from "./ArticleList";
import { loadNews, type News } from "./loadNews";
import { NewsTabs } from "./NewsTabs";

const HEIGHT = 638;
const action = "action://content/list";

/** What the card shows now. */
interface Shown extends News {
  currentIndex: { index: number };
}

/** The newest articles of each category. */
export const NewsCard: CardFactory = (config, { context, open, follow }) => {
  const openArticle = (article: ArticleRow, shown: Shown) => {
    track.point({ action, ...article, ...shown, config }, "content");
    follow(articleTarget(article, context));
  };
  const openAll = (shown: Shown) => {
    track.point({ ...shown, config }, "more");
    open(action, { ...shown });
  };

  return function LatestNews({ ref }) {
    const { data: news, isPending } = useCardData(ref, loadNews);
    // Belongs to the news in which it was chosen: a refresh begins with the first tab.
    const [chosen, setChosen] = useState<{ news?: News; index: number }>({ index: 0 });
    const lastReported = useRef(0);

    if (isPending) return <CardPlace height={HEIGHT} />;
    if (!news?.category.length) return null;
    const index = chosen.news === news ? chosen.index : 0;
    const shown = { ...news, currentIndex: { index } };

    const choose = (i: number) => {
      if (i === index) return;
      if (i !== lastReported.current) track.point({ ...shown, config, i }, "type");
      lastReported.current = i;
      setChosen({ news, index: i });
    };
    return (
      <NewsTabs news={news} page={index} onChangeTab={({ i }) => choose(i)}>
        {(reply) => <ArticleList reply={reply} onPress={(article) => openArticle(article, shown)} onMore={() => openAll(shown)} />}
      </NewsTabs>
    );
  };
};

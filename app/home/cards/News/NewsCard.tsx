/*
 * Shows the visible news categories as tabs, each with its own list of articles. The card loads
 * the categories itself, while each ArticleList loads its articles and registers its handle in a
 * shared collection. A refresh from the page therefore goes to the categories and all lists at
 * once. The chosen tab is kept as a category id, and its index is worked out on each rendering for
 * the tabs, the tracking and the full list.
 */
import { useImperativeHandle, useRef, useState } from "react";
import { api, asArray, track } from "@/common";
import { articleTarget } from "@/links/articleTarget";
import type { ArticleCategory, ArticleSummary } from "@/net/records/Article";
import type { CardFactory, CardHandle } from "../../engine/CardFactory";
import { CardPlaceholder } from "../../engine/CardPlaceholder";
import { mapReply } from "../../engine/mapReply";
import { RefCollection } from "../../engine/RefCollection";
import { useCardData } from "../../engine/useCardData";
import { ArticleList } from "./ArticleList";
import { NewsTabs } from "./NewsTabs";

const HEIGHT = 638;
const action = "action://content/list";

/** The categories and the index of the selected one. Tracking events and the list of all articles get both. */
interface Shown {
  category: ArticleCategory[];
  currentIndex: { index: number };
}

/**
 * Invisible categories drop out here, so every index below counts visible ones only.
 */
const loadCategories = async () =>
  mapReply(await api.listArticleCategory(), (categories) => asArray(categories).filter(({ visible }) => visible));

/** The newest articles of each category. */
export const NewsCard: CardFactory = (config, { context, open, openTarget }) => {
  const openArticle = (article: ArticleSummary, shown: Shown) => {
    track.point({ action, ...article, ...shown, config }, "content");
    openTarget(articleTarget(article, context));
  };
  const openAll = (shown: Shown) => {
    track.point({ ...shown, config }, "more");
    open(action, { ...shown });
  };

  return function LatestNews({ ref }) {
    // The hook gets no ref, because this card offers its own refresh, which includes the lists.
    const { data: category = [], isPending, refresh: reloadCategories } = useCardData(undefined, loadCategories);
    // The initializer runs once, so the same collection serves all renderings and keeps the
    // handles of the lists.
    const [lists] = useState(() => new RefCollection<CardHandle>());
    const [chosenId, setChosenId] = useState<ArticleCategory["id"]>();
    // The index of the tab that was last tracked. If a refresh returns to tab 0 from tab 1,
    // pressing tab 1 again selects it but isn't tracked a second time.
    const lastReported = useRef(0);

    const refresh = async () => {
      // Only the result of the categories is read. A list that fails to reload doesn't stop the
      // return to the first tab.
      const [{ error }] = await Promise.all([reloadCategories(), ...lists.all.map((list) => list.refresh())]);
      // Opens the first tab after a refresh, unless the adviser has chosen another tab meanwhile.
      if (!error) setChosenId((now) => (now === chosenId ? undefined : now));
    };
    // Without dependencies the handle is renewed after each rendering, so refresh compares with
    // the current chosenId and not an old one.
    useImperativeHandle(ref, () => ({ refresh }));

    if (isPending) return <CardPlaceholder height={HEIGHT} />;
    if (category.length === 0) return null;
    // If nothing is chosen, or the chosen category has gone, findIndex gives -1 and the first tab
    // is used.
    const index = Math.max(
      category.findIndex(({ id }) => id === chosenId),
      0,
    );
    const shown = { category, currentIndex: { index } };

    const choose = (i: number) => {
      if (i === index) return;
      if (i !== lastReported.current) track.point({ ...shown, config, i }, "type");
      lastReported.current = i;
      setChosenId(category[i]!.id);
    };
    return (
      <NewsTabs categories={category} page={index} onChangeTab={({ i }) => choose(i)}>
        {({ id }) => (
          <ArticleList
            key={id}
            ref={lists.addRef}
            categoryId={id}
            onPress={(article) => openArticle(article, shown)}
            onMore={() => openAll(shown)}
          />
        )}
      </NewsTabs>
    );
  };
};

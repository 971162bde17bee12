import type { State } from "../seed";
import type { Adviser } from "../seed/advisers";
import type { Article } from "../seed/articles";
import type { OwnerEntry } from "../seed/ownerEntries";
import type { Product } from "../seed/products";
import { recommendedBy, shownProducts } from "./recommendations";

/** Finds an article by its `id`, or by the `outId` that shared links use. */
export const articleBy = ({ articles }: State, requestedId: unknown): Article | undefined =>
  articles.find(({ id, outId }) => [String(id), outId].includes(String(requestedId)));

export const publishedArticles = ({ articles }: State): Article[] => articles.filter(({ isWithdrawn }) => !isWithdrawn);

/** Whether customers may read the article. The others are only for advisers. */
export const isForCustomers = ({ articleCategories }: State, { categoryId }: Article): boolean =>
  articleCategories.some(({ id, visible }) => id === categoryId && visible);

/** Finds an article that customers can read. */
export function sharedArticle(state: State, requestedId: unknown): Article | undefined {
  const article = articleBy(state, requestedId);
  return article && !article.isWithdrawn && isForCustomers(state, article) ? article : undefined;
}

/** An adviser can recommend this many services below all articles about insurance, and as many again below a single article. */
const MAX_RECOMMENDATIONS = 3;

/** Returns the services shown below an article: its own, then those of the adviser whose link was opened. Each appears once. */
export function servicesBelow(article: Article, adviser: Adviser | undefined, state: State): Product[] {
  const isHere = ({ positionEntity: place }: OwnerEntry) => place?.realm === "ARTICLE" && articleBy(state, place.entityId) === article;
  const entriesIn = (position: string) => (adviser ? recommendedBy(state, adviser.id, position) : []);
  const insurances = article.subscribeCategory === "保险" ? entriesIn("ARTICLE_INS").slice(0, MAX_RECOMMENDATIONS) : [];
  const entries = [...insurances, ...entriesIn("ARTICLE").filter(isHere).slice(0, MAX_RECOMMENDATIONS)];
  const ids = [...(article.products ?? []), ...entries.map(({ entity }) => entity.entityId)];
  return [...new Set(shownProducts(state, ids))];
}

import type { State } from "../seed";
import type { Adviser } from "../seed/advisers";
import type { Article } from "../seed/articles";
import type { OwnerEntry } from "../seed/ownerEntries";
import type { Product } from "../seed/products";
import { recommendedBy, shownProducts } from "./recommendations";

/** By its id or by the one in shared links. */
export const articleBy = ({ articles }: State, named: unknown): Article | undefined =>
  articles.find(({ id, outId }) => [String(id), outId].includes(String(named)));

/** Those that are still there, for advisers and customers. */
export const publishedArticles = ({ articles }: State): Article[] => articles.filter(({ isWithdrawn }) => !isWithdrawn);

/** As many as advisers can recommend in one place. */
const OWN = 3;

/** What customers find below an article: its own services, and after them those of the adviser whose link it is. Each stands there once. */
export function servicesBelow(article: Article, adviser: Adviser | undefined, state: State): Product[] {
  const isHere = ({ positionEntity: place }: OwnerEntry) => place?.realm === "ARTICLE" && articleBy(state, place.entityId) === article;
  const entriesIn = (position: string) => (adviser ? recommendedBy(state, adviser.id, position) : []);
  const insurances = article.subscribeCategory === "保险" ? entriesIn("ARTICLE_INS").slice(0, OWN) : [];
  const entries = [...insurances, ...entriesIn("ARTICLE").filter(isHere).slice(0, OWN)];
  const named = [...(article.products ?? []), ...entries.map(({ entity }) => entity.entityId)];
  return [...new Set(shownProducts(state, named))];
}

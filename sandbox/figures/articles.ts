import type { State } from "../seed";
import type { Article } from "../seed/articles";

/** By its id or by the one in shared links. */
export const articleBy = ({ articles }: State, named: unknown): Article | undefined =>
  articles.find(({ id, outId }) => [String(id), outId].includes(String(named)));

/** Those that are still there, for advisers and customers. */
export const publishedArticles = ({ articles }: State): Article[] => articles.filter(({ isWithdrawn }) => !isWithdrawn);

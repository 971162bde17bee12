import { get, type Paging } from "../call";
import type { Id } from "../records/Id";
import type { Page } from "../records/Page";
import type { Poster, PosterCategory } from "../records/Poster";

export interface PosterQuery extends Paging {
  /** Set instead of `categoryId` to load the recommended posters. */
  recommendation?: "RECOMMENDATION";
  categoryId?: Id;
}

export const posters = {
  listPosterCategory: get<{ status?: "INITIALIZED" } & Paging, Page<PosterCategory>>("api/v1/poster/category/list"),
  listPosterByCategory: get<PosterQuery, Page<Poster>>("api/v1/poster/list"),
};

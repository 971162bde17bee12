import { image, screenName } from "@/common";
import type { ApiResult } from "@/net/call";
import type { PosterQuery } from "@/net/calls/posters";
import type { Poster } from "@/net/records/Poster";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { Screen } from "@/uiKit";
import { getPosterCategories } from "./getPosterCategories";
import { PosterGrid } from "./PosterGrid";

/** Returns the query for the posters about insurance. It has no `categoryId` if the enterprise has no category for them. */
async function loadQuery(): Promise<ApiResult<PosterQuery>> {
  const { data, ...reply } = await getPosterCategories();
  return { ...reply, data: data && { categoryId: data.findLast(({ realm }) => realm === "INS")?.id } };
}

/** The posters about insurance. Sharing one completes a task of the insurance helper, which opens this screen. */
export class InsurancePosters extends Screen {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  readonly #query = this.requiredQuery(loadQuery);

  readonly #open = (poster: Poster): void => this.pushModal(screenName.LEADS_POSTER_PRODUCE, { data: poster, isInsuranceEntry: true });

  override renderBody() {
    const { data: query } = this.#query;
    if (!query) return null;
    return query.categoryId ? (
      <PosterGrid query={query} onPress={this.#open} />
    ) : (
      this.renderEmpty({ source: image.icon.empty, title: "暂无海报" })
    );
  }
}

import { screenName } from "@/common";
import type { PosterQuery } from "@/net/calls/posters";
import type { Poster } from "@/net/records/Poster";
import { Screen } from "@/uiKit";
import { getPosterCategories } from "./getPosterCategories";
import { PosterGrid } from "./PosterGrid";

interface State {
  /** Missing until the categories have come, null where none of them is about insurance. */
  query?: PosterQuery | null;
}

/** The posters about insurance. To share one is a task of the insurance helper, which opens them. */
export class InsurancePosters extends Screen<{}, State> {
  static override readonly frame = { scrollEnabled: false };

  override async componentDidMount(): Promise<void> {
    super.componentDidMount();
    const { data: categories } = await this.untilLoaded(getPosterCategories);
    const category = categories.findLast(({ realm }) => realm === "INS");
    this.setState({ query: category ? { categoryId: category.id } : null });
  }

  readonly #open = (poster: Poster): void => this.pushModal(screenName.LEADS_POSTER_PRODUCE, { data: poster, isInsuranceEntry: true });

  override renderBody() {
    const { query } = this.state;
    if (query === null) return this.renderEmpty({ title: "暂无海报" });
    return query && <PosterGrid query={query} onPress={this.#open} />;
  }
}

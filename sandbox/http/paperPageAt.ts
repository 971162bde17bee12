import { enumType } from "@/common/enumType";
import { gonePage } from "../pages/gonePage";
import { paperItemPage } from "../pages/paperItemPage";
import { paperPage } from "../pages/paperPage";
import type { State } from "../seed";
import { adviserOfLink } from "../selectors/advisers";
import { itemsOf, latestPaper, paperItemPath } from "../selectors/headlines";
import { sharedPaper } from "../selectors/sharedPaper";
import type { Origins } from "./origins";

/**
 * Returns the page of a morning paper or of one of its articles, and undefined for other paths. A link without an id opens
 * the latest paper.
 */
export function paperPageAt(path: string, query: URLSearchParams, state: State, origins: Origins): string | undefined {
  const adviser = adviserOfLink(state, query);
  const gone = () => gonePage("财经早报", "请向您的理财师索取最新的早报。", { adviser });
  if (path === enumType.SharePage.MORNING_PAGER) {
    const id = query.get("value");
    const paper = id ? state.headlines.find((one) => String(one.id) === id) : latestPaper(state);
    if (!paper || paper.isWithdrawn) return gone();
    return paperPage(sharedPaper(paper, state, adviser, query.get("parentId") ?? undefined), state, origins);
  }
  if (path !== paperItemPath) return undefined;
  const paper = state.headlines.find((one) => itemsOf(one).some(({ id }) => id === query.get("id")));
  const item = paper && itemsOf(paper).find(({ id }) => id === query.get("id"));
  return item ? paperItemPage(item, paper.time, adviser) : gone();
}

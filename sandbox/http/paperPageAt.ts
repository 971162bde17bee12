import { enumType } from "@/common/enumType";
import { adviserOfLink } from "../figures/advisers";
import { itemsOf, latestPaper, paperItemPath } from "../figures/headlines";
import { sharedPaper } from "../figures/sharedPaper";
import { paperItemPage } from "../pages/paperItemPage";
import { paperPage, withdrawnPaper } from "../pages/paperPage";
import type { State } from "../seed";
import type { Origins } from "./origins";

/** The morning paper that a link names, the latest one without a name, and the articles behind its items. */
export function paperPageAt(path: string, query: URLSearchParams, state: State, origins: Origins): string | undefined {
  if (path === enumType.SharePage.MORNING_PAGER) {
    const paper = state.headlines.find(({ id }) => String(id) === query.get("value")) ?? latestPaper(state);
    if (paper.isWithdrawn) return withdrawnPaper;
    return paperPage(sharedPaper(paper, state, adviserOfLink(state, query), query.get("parentId") ?? undefined), origins);
  }
  if (path !== paperItemPath) return undefined;
  const paper = state.headlines.find((one) => itemsOf(one).some(({ id }) => id === query.get("id")));
  const item = paper && itemsOf(paper).find(({ id }) => id === query.get("id"));
  return item && paperItemPage(item, paper.time);
}

import type { HeadlineBlock } from "@/net/records/Headline";
import type { State } from "../seed";
import { headlineBlocks } from "../selectors/headlines";
import type { Origins } from "./origins";

/**
 * Returns the content of a morning paper. `path` is the address in the paper's `json` field, such as
 * "/headline/190007.json". Needs no sign-in.
 */
export function blockListAt(path: string, { headlines }: State, { pagesOrigin }: Origins): HeadlineBlock[] | undefined {
  const [, id] = /^\/headline\/(\d+)\.json$/.exec(path) ?? [];
  const paper = headlines.find((one) => String(one.id) === id);
  return paper && headlineBlocks(paper, pagesOrigin);
}

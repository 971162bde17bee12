import type { HeadlineBlock } from "@/net/records/Headline";
import { headlineBlocks } from "../figures/headlines";
import type { State } from "../seed";
import type { Origins } from "./origins";

/** A morning paper as its record's `json` gives it, "/headline/190007.json", to anybody. */
export function blockListAt(path: string, { headlines }: State, { pages }: Origins): HeadlineBlock[] | undefined {
  const [, id] = /^\/headline\/(\d+)\.json$/.exec(path) ?? [];
  const paper = headlines.find((one) => String(one.id) === id);
  return paper && headlineBlocks(paper, pages);
}

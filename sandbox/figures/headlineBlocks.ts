import type { HeadlineBlock } from "@/net/records/Headline";
import type { Headline } from "../seed/headlines";
import { itemsOf } from "./papers";

/** Where an item of the paper has its whole article, on the site for customers. */
export const paperItemPath = "/app/headlineItem.html";

/** The paper as it is written for everybody. */
export function headlineBlocks(paper: Headline, pages: string): HeadlineBlock[] {
  const news = itemsOf(paper).filter(({ home }) => home);
  return paper.blocks.map(({ items, ...block }) => ({
    ...block,
    items:
      items.length === 0
        ? undefined
        : items.map(({ isShort, home, ...item }) => ({
            ...item,
            ...(home && {
              uriId: block.id,
              templateIdRelated: home,
              // The paper's own headline comes before the others of its home block.
              ordinal: news.findIndex(({ id }) => id === item.id) + 1,
              url: isShort ? undefined : `${pages}${paperItemPath}?id=${item.id}`,
            }),
          })),
  }));
}

import type { HeadlineBlock } from "@/net/records/Headline";
import { refuse } from "../platform/Refusal";
import type { State } from "../seed";
import type { Headline, PaperBlock, PaperChoice, PaperItem } from "../seed/headlines";

export const latestPaper = ({ headlines }: State): Headline => headlines.find(({ isWithdrawn }) => !isWithdrawn) ?? refuse("暂无早报");

export const paperBy = ({ headlines }: State, id: unknown): Headline =>
  headlines.find((paper) => String(paper.id) === String(id)) ?? refuse("早报不存在");

/** Returns the adviser's changes to the paper, or an empty record if there are none. */
export const choiceOf = ({ paperChoices }: State, headlineId: number, adviserId = 0): PaperChoice =>
  paperChoices.find((one) => one.headlineId === headlineId && one.adviserId === adviserId) ?? { headlineId, adviserId, hidden: [] };

export const leadBlockOf = ({ blocks }: Headline): PaperBlock => blocks.find(({ type }) => type === "FINANCE")!;

export const itemsOf = ({ blocks }: Headline): PaperItem[] => blocks.flatMap(({ items }) => items);

/** Returns the item that leads the paper: the adviser's choice, or the paper's own headline. */
export const leadOf = (paper: Headline, { itemId }: PaperChoice): PaperItem =>
  itemsOf(paper).find(({ id }) => id === itemId) ?? leadBlockOf(paper).items[0]!;

/** Path of the full article of an item, on the site for customers. */
export const paperItemPath = "/app/headlineItem.html";

/** Returns the blocks of the paper, without any adviser's changes. */
export function headlineBlocks(paper: Headline, pagesOrigin: string): HeadlineBlock[] {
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
              // Numbered over the whole paper, so that the paper's own headline comes first if it moves to its home block.
              ordinal: news.findIndex(({ id }) => id === item.id) + 1,
              url: isShort ? undefined : `${pagesOrigin}${paperItemPath}?id=${item.id}`,
            }),
          })),
  }));
}

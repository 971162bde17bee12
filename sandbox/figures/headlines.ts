import type { HeadlineBlock } from "@/net/records/Headline";
import { refuse } from "../platform/Refusal";
import type { State } from "../seed";
import type { Headline, PaperBlock, PaperChoice, PaperItem } from "../seed/headlines";

export const latestPaper = ({ headlines }: State): Headline => headlines.find(({ isWithdrawn }) => !isWithdrawn) ?? refuse("暂无早报");

export const paperBy = ({ headlines }: State, id: unknown): Headline =>
  headlines.find((paper) => String(paper.id) === String(id)) ?? refuse("早报不存在");

/** What the adviser has made of the paper; a new record when it is still untouched. */
export const choiceOf = ({ paperChoices }: State, headlineId: number, adviserId = 0): PaperChoice =>
  paperChoices.find((one) => one.headlineId === headlineId && one.adviserId === adviserId) ?? { headlineId, adviserId, hidden: [] };

export const leadBlockOf = ({ blocks }: Headline): PaperBlock => blocks.find(({ type }) => type === "FINANCE")!;

export const itemsOf = ({ blocks }: Headline): PaperItem[] => blocks.flatMap(({ items }) => items);

/** The item in the headline's place. */
export const leadOf = (paper: Headline, { itemId }: PaperChoice): PaperItem =>
  itemsOf(paper).find(({ id }) => id === itemId) ?? leadBlockOf(paper).items[0]!;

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

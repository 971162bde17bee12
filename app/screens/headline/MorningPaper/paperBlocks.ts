import type { CommonBlock, FinanceBlock, OverviewBlock, PageBlock, StockBlock } from "@/cards/SharePageModules/PageBlock";
import { isSameId } from "@/common/isSameId";
import { chinaDay } from "@/common/serverTime";
import type { ChosenService } from "@/net/records/ChosenService";
import type { Headline, HeadlineBlock, HeadlineComment, HeadlineItem, StockQuote } from "@/net/records/Headline";

/** The data that the page shows. `news`, `quotes` and `services` are missing until they have loaded. */
export interface PaperParts {
  /** The paper's record, including the adviser's changes. */
  headline: Headline;
  /** The news without the adviser's changes. */
  news?: readonly HeadlineBlock[];
  quotes?: readonly StockQuote[];
  services?: readonly ChosenService[];
  mayComment?: boolean;
  /** True if the adviser has hidden the advertisement. The server doesn't store this with the paper. */
  hidesBanner?: boolean;
}

/** The day of the paper, "YYYY-MM-DD". */
export const dayOfPaper = ({ timeLastUpdated }: Pick<Headline, "timeLastUpdated">): string => timeLastUpdated?.split("T")[0] ?? "";

/** The day to show on the paper: its own, or today if that is missing. */
export const shownDay = (headline: Pick<Headline, "timeLastUpdated">): string => dayOfPaper(headline) || chinaDay();

/** Returns the blocks of the page. Leaves out those below a block that is still loading, because they would move down when it appears. */
export function paperBlocks(parts: PaperParts): PageBlock[] {
  const { headline, news, quotes, services, hidesBanner = false } = parts;
  const { calendarSmall, calendarBig, calendarTitle, calendarContent, CALENDAR, speech, CARD, banner } = headline;

  const calendar = { date: shownDay(headline), calendarSmall, calendarBig, calendarTitle, calendarContent };
  const blocks: PageBlock[] = [{ type: "CALENDAR", ...calendar, hide: CALENDAR }];
  if (speech) blocks.push({ type: "AUDIO", data: { url: speech } });
  blocks.push({ type: "CARD", hide: CARD });

  for (const block of news ? withChoice(news, headline) : []) {
    if (block.type === "STOCK" && !quotes) return blocks;
    const shown = shownBlock(block, parts);
    if (shown.items?.length) blocks.push(shown);
  }
  if (!news) return blocks;

  if (banner) blocks.push({ ...banner, type: "ADSHOW", hide: hidesBanner });
  if (services) blocks.push({ type: "PRODUCT", title: "推荐服务", product: services });
  return blocks;
}

function shownBlock(block: HeadlineBlock, { headline, quotes, mayComment = false }: PaperParts) {
  const choice = headline.uris?.find(({ id }) => isSameId(id, block.id));
  const shown = { ...block, hide: choice?.hide ?? false };
  switch (block.type) {
    case "OVERVIEW":
      return { ...shown, type: "OVERVIEW" } satisfies OverviewBlock;
    case "FINANCE":
      return { ...shown, type: "FINANCE", editable: choice !== undefined && mayComment } satisfies FinanceBlock;
    case "STOCK":
      return { ...shown, type: "STOCK", items: quotes && [...quotes], date: dayOfPaper(headline) } satisfies StockBlock;
    default:
      return { ...shown, type: undefined } satisfies CommonBlock;
  }
}

/** Returns the news with the adviser's choice of headline and their comment. */
function withChoice(news: readonly HeadlineBlock[], { userItem, userComment }: Headline): readonly HeadlineBlock[] {
  const lead = news.find(({ type }) => type === "FINANCE");
  const [first, ...others] = userItem?.length ? userItem : (lead?.items ?? []);
  if (!lead || !first) return news;
  const items = [{ ...first, comments: userComment ?? commentsOn(first, lead) }, ...others];
  const around = userItem?.length ? swapHeadline(news, lead, first) : news;
  return around.map((block) => (block === lead ? { ...lead, items } : block));
}

/** Returns the editors' comment on the headline, which is shown until the adviser changes it. */
function commentsOn({ comments, templateId }: HeadlineItem, lead: HeadlineBlock): HeadlineComment[] | undefined {
  if (comments?.length) return comments;
  return isSameId(templateId, lead.templateId) ? lead.items?.[0]?.comments?.slice(0, 1) : undefined;
}

/**
 * Removes the chosen item from its block. The paper's own headline moves to the block whose `templateId` equals its
 * `templateIdRelated`.
 */
function swapHeadline(news: readonly HeadlineBlock[], lead: HeadlineBlock, chosen: HeadlineItem): readonly HeadlineBlock[] {
  const own = lead.items?.[0];
  const returning = own && !isSameId(own.templateId, chosen.templateId) ? [own] : [];
  const ownBlock = news.find((block) => block !== lead && isSameId(block.templateId, own?.templateIdRelated));
  return news.map((block) => {
    if (block === lead) return block;
    const isChosenBlock = isSameId(block.templateId, chosen.templateId);
    const remaining = (block.items ?? []).filter(({ id }) => !isChosenBlock || !isSameId(id, chosen.id));
    return { ...block, items: block === ownBlock ? [...returning, ...remaining] : remaining };
  });
}

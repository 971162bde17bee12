import type { Calendar } from "./calendar";
import { educationPartId } from "./education";
import { example, firstId } from "./examples";
import { glances, industryNews, leads, macroNews, mottoes, type News } from "./headlineNews";

/** The morning paper of one day, as the platform publishes it for all advisers. */
export interface Headline {
  id: number;
  title: string;
  time: number;
  isWithdrawn?: true;
  /** Whether the paper has no audio version. */
  isSilent?: true;
  motto: { title: string; content: string };
  banner?: PaperBanner;
  /** In the order of the page. The day's quotes aren't stored, because they are computed for each day. */
  blocks: PaperBlock[];
}

/** An advertisement. It opens a page for customers, or a topic of investor education or one of its parts. */
export interface PaperBanner {
  title: string;
  path?: string;
  topicId?: number;
  partId?: number;
}

export interface PaperBlock {
  id: string;
  type?: "OVERVIEW" | "FINANCE" | "STOCK";
  title: string;
  /** The id by which the items refer to the block. */
  templateId?: string;
  items: PaperItem[];
}

export interface PaperItem extends Partial<News> {
  id: string;
  title: string;
  /** The `templateId` of the item's block. */
  templateId?: string;
  /**
   * The `templateId` of the block that lists the item when it isn't the main news. It differs from `templateId` only for the
   * paper's own headline.
   */
  home?: string;
}

/** An adviser's changes to a paper. */
export interface PaperChoice {
  headlineId: number;
  adviserId: number;
  /** The ids of the hidden blocks, "CARD" if the business card is hidden, and "CALENDAR" if the motto is. */
  hidden: string[];
  /** The item that the adviser has chosen as the main news. */
  itemId?: string;
  comment?: string;
}

const topic = example.educationTopic;

/** The advertisements, beginning with that of the newest paper. */
const banners: Readonly<Record<number, PaperBanner>> = {
  0: { title: "家庭资产体检", path: `/share/discoverNews?value=${example.article.outId}` },
  1: { title: topic.title, topicId: topic.id, partId: educationPartId(topic.id, 0) },
  2: { title: topic.title, topicId: topic.id },
};

/** The number of items in an ordinary block. */
const ITEMS_PER_BLOCK = 3;
const GLANCES_PER_PAPER = 4;

/**
 * Returns the time of the morning paper at a place in the list. 0 is the newest. There are no papers on free days, because
 * their news are about the markets.
 */
export function paperTime(calendar: Calendar, place: number): number {
  const time = (days: number) => calendar.workdaysAgo(days, 7, 30);
  const isOutToday = calendar.daysAgoOnWorkday(0, 7, 30) > time(1);
  return time(isOutToday ? place : place + 1);
}

/** Returns the newest paper first. */
export function seedHeadlines(calendar: Calendar): Headline[] {
  return leads.map((lead, place) => {
    const id = firstId.headline + leads.length - 1 - place;
    const [title, content] = mottoes[place]!;
    return {
      id,
      // Long enough for two lines.
      title: place === 0 ? `${lead.title}；${glances[0]}` : lead.title,
      time: paperTime(calendar, place),
      ...(place === 5 && { isWithdrawn: true }),
      ...(place === 3 && { isSilent: true }),
      motto: { title, content },
      banner: banners[place],
      blocks: blocksOf(id, place),
    };
  });
}

function blocksOf(paper: number, place: number): PaperBlock[] {
  const items = (block: string, news: readonly News[], home = block) =>
    news.map((one, index): PaperItem => ({ id: `${paper}-${block}${index + 1}`, ...one, templateId: block, home }));
  const lines = takeForPaper(glances, place, GLANCES_PER_PAPER).map((title, index) => ({ id: `${paper}-TO${index + 1}`, title }));
  return [
    { id: `${paper}-U1`, type: "OVERVIEW", title: "今日速览", items: lines },
    { id: `${paper}-U2`, type: "FINANCE", title: "财经头条", templateId: "TF", items: items("TF", [leads[place]!], "TM") },
    { id: `${paper}-U3`, type: "STOCK", title: "市场行情", items: [] },
    { id: `${paper}-U4`, title: "宏观要闻", templateId: "TM", items: items("TM", takeForPaper(macroNews, place, ITEMS_PER_BLOCK)) },
    { id: `${paper}-U5`, title: "行业动态", templateId: "TI", items: items("TI", takeForPaper(industryNews, place, ITEMS_PER_BLOCK)) },
  ];
}

/** Returns the entries for one paper. After the last entry they start again. */
const takeForPaper = <One>(all: readonly One[], place: number, count: number): One[] =>
  Array.from({ length: count }, (_, index) => all[(place * count + index) % all.length]!);

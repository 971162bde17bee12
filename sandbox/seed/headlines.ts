import type { Calendar } from "./calendar";
import { educationPartId } from "./education";
import { example, firstId } from "./examples";
import { glances, industryNews, leads, macroNews, mottoes, type News } from "./headlineNews";

/** The morning paper of one day, as the platform publishes it for everybody. */
export interface Headline {
  id: number;
  title: string;
  time: number;
  /** No longer to be shown. */
  isWithdrawn?: true;
  /** A paper may be without a spoken version. */
  isSilent?: true;
  motto: { title: string; content: string };
  banner?: PaperBanner;
  /** In their order. The quotes of the day aren't kept: they are known for every day. */
  blocks: PaperBlock[];
}

/** An advertisement leads to a page for customers, or into the education: to a topic or to a part of it. */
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
  /** Its items name it by this. */
  templateId?: string;
  items: PaperItem[];
}

export interface PaperItem extends Partial<News> {
  id: string;
  title: string;
  /** Of its block. */
  templateId?: string;
  /** Where it is listed while it doesn't lead the paper. */
  home?: string;
}

/** What one adviser has made of a paper. */
export interface PaperChoice {
  headlineId: number;
  adviserId: number;
  /** Ids of blocks, "CARD" and "CALENDAR". */
  hidden: string[];
  /** The item in the headline's place. */
  itemId?: string;
  comment?: string;
}

const topic = example.educationTopic;

/** By the paper's age in days. */
const banners: Readonly<Record<number, PaperBanner>> = {
  0: { title: "年末家庭资产体检", path: "/share/discoverNews?value=autumn-outlook" },
  1: { title: topic.title, topicId: topic.id, partId: educationPartId(topic.id, 0) },
  2: { title: topic.title, topicId: topic.id },
};

/** How many a common block holds. */
const ITEMS = 3;
const GLANCES = 4;

/** The newest first. */
export function seedHeadlines(calendar: Calendar): Headline[] {
  return leads.map((lead, days) => {
    const id = firstId.headline + leads.length - 1 - days;
    const [title, content] = mottoes[days]!;
    return {
      id,
      // Today's fills two lines.
      title: days === 0 ? `${lead.title}；${glances[0]}` : lead.title,
      time: calendar.daysAgo(days, 7, 30),
      ...(days === 5 && { isWithdrawn: true }),
      ...(days === 3 && { isSilent: true }),
      motto: { title, content },
      banner: banners[days],
      blocks: blocksOf(id, days),
    };
  });
}

function blocksOf(paper: number, days: number): PaperBlock[] {
  const items = (block: string, news: readonly News[], home = block) =>
    news.map((one, index): PaperItem => ({ id: `${paper}-${block}${index + 1}`, ...one, templateId: block, home }));
  const lines = some(glances, days, GLANCES).map((title, index) => ({ id: `${paper}-TO${index + 1}`, title }));
  return [
    { id: `${paper}-U1`, type: "OVERVIEW", title: "今日速览", items: lines },
    { id: `${paper}-U2`, type: "FINANCE", title: "财经头条", templateId: "TF", items: items("TF", [leads[days]!], "TM") },
    { id: `${paper}-U3`, type: "STOCK", title: "市场行情", items: [] },
    { id: `${paper}-U4`, title: "宏观要闻", templateId: "TM", items: items("TM", some(macroNews, days, ITEMS)) },
    { id: `${paper}-U5`, title: "行业动态", templateId: "TI", items: items("TI", some(industryNews, days, ITEMS)) },
  ];
}

/** Each day the next ones, from the start again after the last. */
const some = <One>(all: readonly One[], days: number, count: number): One[] =>
  Array.from({ length: count }, (_, index) => all[(days * count + index) % all.length]!);

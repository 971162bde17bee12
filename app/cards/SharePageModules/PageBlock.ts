import type { ChosenService } from "@/net/records/ChosenService";
import type { HeadlineBanner, HeadlineBlock, HeadlineItem, StockQuote } from "@/net/records/Headline";

interface Hideable {
  /** Leaves the block out of the page that customers see. */
  hide?: boolean;
}

export interface CalendarBlock extends Hideable {
  type: "CALENDAR";
  /** In the format "YYYY-MM-DD". Today by default. */
  date?: string;
  calendarSmall?: string;
  calendarBig?: string;
  calendarTitle?: string;
  calendarContent?: string;
}

/** The spoken version of the morning paper. */
export interface AudioBlock {
  type: "AUDIO";
  data: { url: string };
}

export interface CardBlock extends Hideable {
  type: "CARD";
  title?: string;
}

type ListedBlock = Omit<HeadlineBlock, "type" | "items"> & Hideable;

export interface OverviewBlock extends ListedBlock {
  type: "OVERVIEW";
  items?: HeadlineItem[];
}

/** The first item is the headline. Its comment is the adviser's opinion. */
export interface FinanceBlock extends ListedBlock {
  type: "FINANCE";
  items?: HeadlineItem[];
  /** Whether the adviser can write a comment. */
  editable?: boolean;
}

export interface StockBlock extends ListedBlock {
  type: "STOCK";
  items?: StockQuote[];
  /** The day of the quotes, "YYYY-MM-DD". */
  date?: string;
}

export interface CommonBlock extends ListedBlock {
  type?: undefined;
  items?: HeadlineItem[];
}

export interface AdBlock extends HeadlineBanner, Hideable {
  type: "ADSHOW";
}

/** The services that the adviser recommends. They can be removed, but not hidden. */
export interface ProductBlock {
  type: "PRODUCT";
  title?: string;
  product: readonly ChosenService[];
}

/** A block of a page that advisers edit before they share it. */
export type PageBlock =
  | CalendarBlock
  | AudioBlock
  | CardBlock
  | OverviewBlock
  | FinanceBlock
  | StockBlock
  | CommonBlock
  | AdBlock
  | ProductBlock;

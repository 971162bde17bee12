import type { ChosenService } from "@/net/records/ChosenService";
import type { HeadlineBanner, HeadlineBlock, HeadlineItem, StockQuote } from "@/net/records/Headline";

interface Hideable {
  /** Kept out of the page that customers see. */
  hide?: boolean;
}

export interface CalendarBlock extends Hideable {
  type: "CALENDAR";
  /** "YYYY-MM-DD"; today when missing. */
  date?: string;
  calendarSmall?: string;
  calendarBig?: string;
  calendarTitle?: string;
  calendarContent?: string;
}

/** The spoken version. */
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

/** The first item is the headline; its comment is the adviser's. */
export interface FinanceBlock extends ListedBlock {
  type: "FINANCE";
  items?: HeadlineItem[];
  /** The adviser may comment. */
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

/** The services that the adviser recommends; they can't be hidden, only taken out. */
export interface ProductBlock {
  type: "PRODUCT";
  title?: string;
  product: readonly ChosenService[];
}

/** A block of a page that advisers shape before they share it. */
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

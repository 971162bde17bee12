import type { ScreenToOpen } from "@/navigation/Navigator";
import type { CardContext, CardPage } from "../../engine/CardPage";
import type { ServiceItem } from "./ServiceItem";

/** One of the enterprise's three lines of services: what it puts forward, and where that leads. */
export interface ServiceFamily<Item extends ServiceItem = ServiceItem> {
  /** Up to three items; none when the call fails. */
  load(context: CardContext): Promise<Item[]>;
  targetOf(data: Item["data"], context: CardContext): ScreenToOpen;
  openList(page: CardPage): void;
  /** What is reported of a pressed item. */
  attributesOf(data: Item["data"]): { content_title?: string; action?: unknown; product_type?: unknown };
}

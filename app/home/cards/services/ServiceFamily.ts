import type { SignedIn } from "@/common/User";
import type { ScreenToOpen } from "@/navigation/Navigator";
import type { ApiResult } from "@/net/call";
import type { CardPage } from "../../engine/CardPage";
import type { ServiceItem } from "./ServiceItem";

/** One of the three families of services: loads what the enterprise recommends, and opens it. */
export interface ServiceFamily<Item extends ServiceItem = ServiceItem> {
  /** Loads up to three items. */
  load(context: SignedIn): Promise<ApiResult<Item[]>>;
  targetOf(data: Item["data"], context: SignedIn): ScreenToOpen;
  openList(page: CardPage): void;
  /** Returns the details of a pressed item for the tracking event. */
  attributesOf(data: Item["data"]): { content_title?: string; action?: unknown; product_type?: unknown };
}

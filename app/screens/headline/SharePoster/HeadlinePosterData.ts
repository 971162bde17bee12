import type { CommonBlock, FinanceBlock, OverviewBlock, StockBlock } from "@/cards/SharePageModules/PageBlock";
import type { Headline } from "@/net/records/Headline";
import type { Id } from "@/net/records/Id";

/** One block of the morning paper as a picture. */
export interface BlockPoster {
  posterType?: undefined;
  headlineOrigin: Pick<Headline, "id" | "title" | "timeLastUpdated">;
  item: OverviewBlock | FinanceBlock | StockBlock | CommonBlock;
  /** The index of the item to show. Only for common blocks. */
  index?: number;
}

/** A picture from today's moments with the adviser's card below it. */
export interface FeedPicture {
  posterType: "FEED_SINGLE_IMAGE";
  item: { avatar: string };
  /** The id of the post that contains the picture. */
  itemId: Id;
}

export type HeadlinePosterData = BlockPoster | FeedPicture;

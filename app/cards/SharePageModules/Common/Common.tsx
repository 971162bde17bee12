import type { HeadlineItem } from "@/net/records/Headline";
import type { CommonBlock } from "../PageBlock";

interface Props {
  data: CommonBlock;
  onShow?: (item: HeadlineItem) => void;
  /** Told the item's place. */
  onCardShareAction?: (index: number) => void;
  onHideAction?: () => void;
  /** Draws the block alone, for a poster of this width. */
  style?: { width: number };
}

export function Common(_props: Props) {
  return null;
}

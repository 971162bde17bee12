import type { HeadlineItem } from "@/net/records/Headline";
import type { OverviewBlock } from "../PageBlock";

interface Props {
  data: OverviewBlock;
  onCopy?: (items: HeadlineItem[]) => void;
  onCardShareAction?: () => void;
  onHideAction?: () => void;
  /** Draws the block alone, for a poster of this width. */
  style?: { width: number };
}

export function Overview(_props: Props) {
  return null;
}

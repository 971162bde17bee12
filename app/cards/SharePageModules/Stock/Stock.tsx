import type { StockBlock } from "../PageBlock";

interface Props {
  data: StockBlock;
  onCardShareAction?: () => void;
  onHideAction?: () => void;
  /** Draws the block alone, for a poster of this width. */
  style?: { width: number };
}

export function Stock(_props: Props) {
  return null;
}

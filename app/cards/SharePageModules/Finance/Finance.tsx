import type { User } from "@/common/User";
import type { FinanceBlock } from "../PageBlock";

interface Props {
  data: FinanceBlock;
  user?: Pick<User, "name" | "pictureUrl">;
  onComment?: () => void;
  onReplace?: () => void;
  onCardShareAction?: () => void;
  onHideAction?: () => void;
  /** Draws the block alone, for a poster of this width. */
  style?: { width: number };
}

export function Finance(_props: Props) {
  return null;
}

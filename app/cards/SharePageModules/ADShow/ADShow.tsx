import type { AdBlock } from "../PageBlock";

interface Props {
  data: AdBlock;
  onPress: () => void;
  onHideAction: () => void;
}

export function ADShow(_props: Props) {
  return null;
}

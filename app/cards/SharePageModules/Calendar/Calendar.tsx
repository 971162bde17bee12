import type { CalendarBlock } from "../PageBlock";

interface Props {
  data: CalendarBlock;
  /** For the picture of the calendar: the texts alone, on its ground. */
  isShare?: boolean;
  onShare?: () => void;
  onHideAction?: () => void;
}

export function Calendar(_props: Props) {
  return null;
}

import { InboxRow } from "@/cards/InboxRow/InboxRow";
import { useToday } from "@/components/useToday";
import { Image } from "@/uiKit";
import { shortTime } from "./messageTime";
import type { ShownCategory } from "./shownCategories";

interface Props {
  category: ShownCategory;
  isLast: boolean;
  onPress: () => void;
}

/** One kind of message with the latest of its messages. */
export function CategoryRow({ category, ...rest }: Props) {
  useToday();
  return (
    <InboxRow
      {...rest}
      picture={<Image source={category.icon} style={{ width: 40, height: 40 }} />}
      unread={category.count}
      most={999}
      title={category.remindTypeStr}
      time={shortTime(category)}
      line={category.memo}
    />
  );
}

import type { HeadlineItem } from "@/net/records/Headline";
import { ShareButton } from "../buttons/ShareButton";
import { WordButton } from "../buttons/WordButton";
import { HideableModule } from "../HideableModule/HideableModule";
import type { CommonBlock } from "../PageBlock";
import styles from "./Common.module.css";

interface Props {
  data: CommonBlock;
  onShow?: (item: HeadlineItem) => void;
  /** Called with the item's index. */
  onCardShareAction?: (index: number) => void;
  onHideAction?: () => void;
  /** The width on a poster. If it is set, the block's heading and buttons are left out. */
  posterWidth?: number;
}

/** News on one subject, each with its text. */
export function Common({ data: { title, hide, items = [] }, onShow, onCardShareAction, onHideAction, posterWidth }: Props) {
  return (
    <HideableModule title={title} hide={hide} onHideAction={onHideAction} posterWidth={posterWidth}>
      <div className={styles.panel}>
        {items.map((item, index) => (
          <article key={item.id}>
            <h3>{item.title}</h3>
            <p>{item.content}</p>
            {!posterWidth && (
              <div className={styles.actions}>
                <ShareButton title={item.title} onPress={() => onCardShareAction?.(index)} />
                {item.url && <WordButton onPress={() => onShow?.(item)}>详情 &gt;</WordButton>}
              </div>
            )}
          </article>
        ))}
      </div>
    </HideableModule>
  );
}

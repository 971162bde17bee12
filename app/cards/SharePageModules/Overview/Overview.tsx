/*
 * Lists the titles of a block's items, with one button to copy them and one to share them. The
 * copy button hands the complete items to `onCopy`, which has to make the text from them. Without
 * items, the panel and its two buttons are left out, but on the page the frame still shows the
 * block's title.
 */
import { image } from "@/common";
import type { HeadlineItem } from "@/net/records/Headline";
import { ShareButton } from "../buttons/ShareButton";
import { WordButton } from "../buttons/WordButton";
import { HideableModule } from "../HideableModule/HideableModule";
import type { OverviewBlock } from "../PageBlock";
import styles from "./Overview.module.css";

interface Props {
  data: OverviewBlock;
  onCopy?: (items: HeadlineItem[]) => void;
  onCardShareAction?: () => void;
  onHideAction?: () => void;
  /** The width on a poster. If it is set, the block's heading and buttons are left out. */
  posterWidth?: number;
}

/** The day's news, one line each. */
export function Overview({ data: { title, hide, items = [] }, onCopy, onCardShareAction, onHideAction, posterWidth }: Props) {
  // `posterWidth` takes effect in two places: the frame drops its heading and the button that
  // hides the block, and the panel drops its own two buttons.
  return (
    <HideableModule title={title} hide={hide} onHideAction={onHideAction} posterWidth={posterWidth}>
      {items.length > 0 && (
        <div className={styles.panel}>
          <ul>
            {items.map((item) => (
              <li key={item.id}>{item.title}</li>
            ))}
          </ul>
          {!posterWidth && (
            <div className={styles.actions}>
              <WordButton icon={image.leads.headline.icCopy} onPress={() => onCopy?.(items)}>
                复制
              </WordButton>
              <ShareButton title={title} onPress={onCardShareAction} />
            </div>
          )}
        </div>
      )}
    </HideableModule>
  );
}

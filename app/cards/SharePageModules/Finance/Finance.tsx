/*
 * Draws the first item of a block as the headline, followed by the adviser's opinion, which is the
 * first comment on it. The same component serves the page and, with `posterWidth`, the poster,
 * where everything that can be pressed is left out. Nothing is changed here: the buttons only call
 * the handlers passed in.
 */
import { image } from "@/common";
import type { User } from "@/common/User";
import { BaseTouchable } from "@/components/baseControls";
import { ShareButton } from "../buttons/ShareButton";
import { WordButton } from "../buttons/WordButton";
import { HideableModule } from "../HideableModule/HideableModule";
import type { FinanceBlock } from "../PageBlock";
import { AdviserName } from "./AdviserName";
import styles from "./Finance.module.css";

interface Props {
  data: FinanceBlock;
  user?: Pick<User, "name" | "pictureUrl">;
  onComment?: () => void;
  /**
   * Its button only appears if the headline has a `templateIdRelated`.
   */
  onReplace?: () => void;
  onCardShareAction?: () => void;
  onHideAction?: () => void;
  /** The width on a poster. If it is set, the block's heading and buttons are left out. */
  posterWidth?: number;
}

/** The headline, with the adviser's opinion on it. */
export function Finance({ data, user, onComment, onReplace, onCardShareAction, onHideAction, posterWidth }: Props) {
  // Further items are ignored. If the list is absent or empty, `item` is undefined and the frame
  // is drawn without content.
  const { title, hide, editable = false, items: [item] = [] } = data;
  // An empty comment counts as none: the page then shows a hint to write one, and a poster leaves
  // out the whole section, including the adviser's name.
  const opinion = item?.comments?.[0]?.comment;
  return (
    <HideableModule title={title} hide={hide} onHideAction={onHideAction} posterWidth={posterWidth}>
      {item && (
        <article className={styles.panel}>
          <h3>{item.title}</h3>
          <p>{item.content}</p>
          {(opinion || !posterWidth) && (
            <div className={styles.opinion}>
              <div className={styles.adviser}>
                <AdviserName user={user} />
                {editable && !posterWidth && (
                  <BaseTouchable className={styles.edit} onPress={() => onComment?.()}>
                    编辑观点
                  </BaseTouchable>
                )}
              </div>
              {opinion ? <p>{opinion}</p> : <small>发表一下您的看法吧，分享后您的客户都能看到哦，不填写分享后则不展示评论模块</small>}
            </div>
          )}
          {!posterWidth && (
            <div className={styles.actions}>
              {item.templateIdRelated && (
                <WordButton icon={image.leads.headline.changeModule} onPress={onReplace}>
                  换一换
                </WordButton>
              )}
              <ShareButton title={title} onPress={onCardShareAction} />
            </div>
          )}
        </article>
      )}
    </HideableModule>
  );
}

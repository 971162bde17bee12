import { enumType } from "@/common";
import { useToday } from "@/components/useToday";
import { ShareButton } from "../buttons/ShareButton";
import { HideableModule } from "../HideableModule/HideableModule";
import type { StockBlock } from "../PageBlock";
import { quotesAge, quoteTexts } from "./quoteTexts";
import styles from "./Stock.module.css";

interface Props {
  data: StockBlock;
  onCardShareAction?: () => void;
  onHideAction?: () => void;
  /** The width on a poster. If it is set, the block's heading and buttons are left out. */
  posterWidth?: number;
}

/** The day's market indexes. */
export function Stock({ data: { title, hide, date, items = [] }, onCardShareAction, onHideAction, posterWidth }: Props) {
  useToday();
  return (
    <HideableModule title={title} hide={hide} onHideAction={onHideAction} posterWidth={posterWidth}>
      <div className={styles.panel}>
        <dl>
          {items.map(({ index_name: name, ...quote }) => {
            const { value, change, percentage, isRising } = quoteTexts(quote);
            return (
              <div key={name} className={isRising ? styles.rising : styles.falling}>
                <dt>{enumType.STOCK[name]}</dt>
                <dd>{value}</dd>
                <dd className={styles.change}>
                  <span>{change}</span>
                  <span>{percentage}</span>
                </dd>
              </div>
            );
          })}
        </dl>
        <div className={styles.footer}>
          {date && <small>{quotesAge(date)}</small>}
          {!posterWidth && <ShareButton title={title} onPress={onCardShareAction} />}
        </div>
      </div>
    </HideableModule>
  );
}

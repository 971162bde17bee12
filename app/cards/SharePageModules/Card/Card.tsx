/*
 * Puts the adviser's card into the frame that can hide it. `MarketingPageCard` gets no data from
 * here. If it reports a failure, the toast shows the same message whatever the cause.
 */
import { MarketingPageCard } from "../../MarketingPageCard/MarketingPageCard";
import { HideableModule } from "../HideableModule/HideableModule";
import type { CardBlock } from "../PageBlock";
import styles from "./Card.module.css";

interface Props {
  data: CardBlock;
  toast: (text: string) => void;
  onHideAction: () => void;
}

/** The adviser's business card on the page. */
export const Card = ({ data: { title, hide }, toast, onHideAction }: Props) => (
  <div className={styles.card}>
    <HideableModule title={title} hide={hide} onHideAction={onHideAction}>
      <MarketingPageCard showMore={false} onFailure={() => toast("接口访问出错")} />
    </HideableModule>
  </div>
);

import { useSyncExternalStore } from "react";
import { type CardStore, MarketingPageCard } from "@/cards/cardLibrary";
import { contactRows } from "@/cards/MarketingPageCard/more/contactRows";
import { DetailRows } from "@/cards/MarketingPageCard/more/DetailRows";
import { Button } from "@/uiKit";
import styles from "./InvitingCard.module.css";

interface Props {
  holder: CardStore;
  /** Missing where the enterprise doesn't let advisers invite others. */
  onShare?: () => void;
}

/** What those who are invited get to know of the adviser, and the button that invites. */
export function InvitingCard({ holder, onShare }: Props) {
  const user = useSyncExternalStore(holder.subscribe, holder.read);
  // Whom the enterprise belongs to stands on the card itself.
  const rows = contactRows({ ...user, belongToName: undefined }).map(({ title, text }) => ({ title, text }));
  return (
    <div className={styles.page}>
      <div className={styles.scrolling}>
        <div className={styles.ground}>
          <MarketingPageCard holder={holder} showMore={false} styles={{ borderRadius: "4px 4px 0 0" }} />
          <div className={styles.rows}>
            <DetailRows rows={rows} />
          </div>
        </div>
      </div>
      <div className={styles.bar}>
        <Button height={36} enable={onShare !== undefined} onPress={onShare}>
          分享
        </Button>
      </div>
    </div>
  );
}

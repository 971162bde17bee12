import { useSyncExternalStore } from "react";
import { type CardStore, MarketingPageCard } from "@/cards/cardLibrary";
import { contactRows } from "@/cards/MarketingPageCard/more/contactRows";
import { DetailRows } from "@/cards/MarketingPageCard/more/DetailRows";
import { Button } from "@/uiKit";
import styles from "./InvitingCard.module.css";

interface Props {
  cardStore: CardStore;
  /** Missing if the enterprise doesn't allow invitations. */
  onShare?: () => void;
}

/** The adviser's card and contact details, as invited advisers see them, and the button that shares the invitation. */
export function InvitingCard({ cardStore, onShare }: Props) {
  const user = useSyncExternalStore(cardStore.subscribe, cardStore.read);
  // Leaves out `belongToName`, which the card already shows.
  const rows = contactRows({ ...user, belongToName: undefined }).map(({ title, text }) => ({ title, text }));
  return (
    <div className={styles.page}>
      <div className={styles.scrolling}>
        <div className={styles.ground}>
          <MarketingPageCard cardStore={cardStore} showMore={false} styles={{ borderRadius: "4px 4px 0 0" }} />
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

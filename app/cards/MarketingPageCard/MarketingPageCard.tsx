import { useState, useSyncExternalStore, type CSSProperties } from "react";
import { cardInfoOf } from "./cardInfo";
import { CardStore } from "./CardStore";
import { CardButtons } from "./more/CardButtons";
import { CardDetails } from "./more/CardDetails";
import { CardVisitors } from "./more/CardVisitors";
import { VisitorRow } from "./more/VisitorRow";
import { StyledCard } from "./StyledCard";

interface Props {
  /** A value of `MarketingPageCardStyle` that replaces the adviser's own choice. */
  cardStyle?: number;
  /** Adds the visitors, the buttons and the adviser's details. */
  showMore?: boolean;
  editCard?: () => void;
  shareCard?: () => void;
  toast?: (text: string) => void;
  /** Applied to the frame of the card. */
  styles?: CSSProperties;
  /** The adviser's data, if several cards of a screen share them. Without it, the card loads its own. */
  cardStore?: CardStore;
  /** Called if a card without a shared store couldn't load its data. It then shows the phone's copy, which may be outdated. */
  onFailure?: () => void;
}

/** The adviser's business card. Without `showMore` it looks as customers see it. */
export function MarketingPageCard(props: Props) {
  const { cardStyle, showMore = true, editCard, shareCard, toast, styles, onFailure } = props;
  const [ownStore] = useState(() => props.cardStore ?? new CardStore(onFailure));
  const cardStore = props.cardStore ?? ownStore;
  const user = useSyncExternalStore(cardStore.subscribe, cardStore.read);
  const style = cardStyle ?? user.style;
  // `companyData` is stored together with the number of likes. Before that, this number is unknown, not 0.
  const likeCount = user.thumbsCount ?? (user.companyData && 0);
  return (
    <StyledCard cardStyle={style} cardInfo={cardInfoOf(user)} style={styles}>
      {showMore && (
        <>
          {user.outId ? (
            <CardVisitors key={user.outId} outId={user.outId} likeCount={likeCount} />
          ) : (
            <VisitorRow pictures={[]} likeCount={likeCount} />
          )}
          <CardButtons editCard={editCard} shareCard={shareCard} />
          <CardDetails key={style} user={user} toast={toast} />
        </>
      )}
    </StyledCard>
  );
}

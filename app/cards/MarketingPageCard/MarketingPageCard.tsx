import { useState, useSyncExternalStore, type CSSProperties } from "react";
import { cardInfoOf } from "./cardInfo";
import { CardStore } from "./CardStore";
import { CardButtons } from "./more/CardButtons";
import { CardDetails } from "./more/CardDetails";
import { CardVisitors } from "./more/CardVisitors";
import { VisitorRow } from "./more/VisitorRow";
import { StyledCard } from "./StyledCard";

interface Props {
  /** A value of `MarketingPageCardStyle`, in place of the one that the adviser has chosen. */
  cardStyle?: number;
  /** With the visitors, the buttons, and whatever else the adviser tells of themselves. */
  showMore?: boolean;
  editCard?: () => void;
  shareCard?: () => void;
  toast?: (text: string) => void;
  /** Of the card's frame. */
  styles?: CSSProperties;
  /** Whose card it is, on a screen that shows it several times. A card without one asks for its adviser by itself. */
  holder?: CardStore;
  /** Such a card shows what the phone knows of the adviser, which may be out of date. */
  onFailure?: () => void;
}

/** The adviser's business card as customers see it. */
export function MarketingPageCard(props: Props) {
  const { cardStyle, showMore = true, editCard, shareCard, toast, styles, onFailure } = props;
  const [own] = useState(() => props.holder ?? new CardStore(onFailure));
  const holder = props.holder ?? own;
  const user = useSyncExternalStore(holder.subscribe, holder.read);
  const style = cardStyle ?? user.style;
  // Both come with the first reply: before that, nobody knows how many like the adviser.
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

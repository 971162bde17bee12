import { useState, type PointerEvent } from "react";
import { image } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import type { RankedAdviser } from "@/net/records/TalentRank";
import { untilReleased } from "./untilReleased";
import styles from "./TalentPraiseButton.module.css";

interface Props {
  rank: RankedAdviser;
  /** The adviser has praised since the board was opened. */
  isPraised: boolean;
  /** Told the point of the window. */
  onHold: (point: { clientX: number; clientY: number }) => void;
  onRelease: () => void;
  onPraise: () => void;
}

const MOST_SHOWN = 1000;
const countText = (count: number) => (count > MOST_SHOWN ? `${MOST_SHOWN}+` : count || "");

/** Cheers for as long as it is held, and praises once it is let go. */
export function TalentPraiseButton({ rank, isPraised, onHold, onRelease, onPraise }: Props) {
  const [isHeld, setHeld] = useState(false);
  const { name = "", favorite = 0, myFavorite } = rank;
  const isNew = !myFavorite && (isPraised || isHeld);

  const hold = (event: PointerEvent) => {
    if (event.button !== 0) return;
    setHeld(true);
    onHold(event);
    untilReleased(event, (isThere) => {
      setHeld(false);
      onRelease();
      if (isThere) onPraise();
    });
  };
  return (
    <BaseTouchable
      className={styles.thumb}
      activeOpacity={1}
      aria-pressed={myFavorite || isNew}
      onPointerDown={hold}
      // The menu that a phone opens for whatever is held would end the touch.
      onContextMenu={(event) => event.preventDefault()}
      // From a keyboard or a screen reader; a finger's press has ended already.
      onPress={({ detail }) => detail === 0 && onPraise()}
    >
      <img src={myFavorite || isNew ? image.talent.praised : image.talent.praiseNull} alt={`赞${name}`} draggable={false} />
      <span>{countText(favorite + (isNew ? 1 : 0))}</span>
    </BaseTouchable>
  );
}

import { useState, type PointerEvent } from "react";
import { image } from "@/common";
import type { RankedAdviser } from "@/net/records/TalentRank";
import { HeldTouchable } from "@/uiKit";
import styles from "./TalentPraiseButton.module.css";

interface Props {
  rank: RankedAdviser;
  /** True if the adviser has sent a praise on this screen. */
  isPraised: boolean;
  onPressIn: (event: PointerEvent) => void;
  onPressOut: () => void;
  onPraise: () => void;
}

const MAX_COUNT = 1000;
const countText = (count: number) => (count > MAX_COUNT ? `${MAX_COUNT}+` : count || "");

/** Looks selected as soon as it is touched, and stays so only if a praise is sent. */
export function TalentPraiseButton({ rank, isPraised, onPressIn, onPressOut, onPraise }: Props) {
  const [isPressed, setIsPressed] = useState(false);
  const { name = "", favorite = 0, myFavorite } = rank;
  const isNew = !myFavorite && (isPraised || isPressed);

  const pressIn = (event: PointerEvent) => {
    setIsPressed(true);
    onPressIn(event);
  };
  const pressOut = () => {
    setIsPressed(false);
    onPressOut();
  };
  return (
    <HeldTouchable
      className={styles.thumb}
      activeOpacity={1}
      aria-pressed={myFavorite || isNew}
      onPressIn={pressIn}
      onPressOut={pressOut}
      onPress={onPraise}
    >
      <img src={myFavorite || isNew ? image.talent.praised : image.talent.praiseNull} alt={`赞${name}`} draggable={false} />
      <span>{countText(favorite + (isNew ? 1 : 0))}</span>
    </HeldTouchable>
  );
}

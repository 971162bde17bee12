/*
 * Draws a message as a time above a card that can be pressed. The message's `type` decides between
 * a line about a praise and a line about a won day, which also gets the rank and visitor figures.
 * A missing name, rank or count becomes a dash, while a missing date is left out of its sentence.
 */
import type { ReactNode } from "react";
import { convertDate, image, shortened } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import { useToday } from "@/components/useToday";
import type { TalentMessage } from "@/net/records/TalentRank";
import { RoundPicture } from "@/uiKit";
import { messageTime } from "./messageTime";
import styles from "./MessageCard.module.css";

/** Names with at least this many characters are shortened. */
const NAME_LENGTH = 9;
const LAST_MEDAL_RANK = 3;

interface Props {
  message: TalentMessage;
  onPress: () => void;
}

/** A message about a colleague's praise, or about a day on which the adviser won. */
export function MessageCard({ message, onPress }: Props) {
  useToday();
  const { type, name, avatar, time } = message;
  // Only 0 is a praise, and every other value is drawn as a victory.
  const isPraise = type === 0;
  return (
    <div className={styles.message}>
      <time>{messageTime(time)}</time>
      <BaseTouchable className={styles.card} onPress={onPress}>
        {!isPraise && <Victory message={message} />}
        <span className={styles.line}>
          <RoundPicture uri={avatar} size={36} pixels={72} />
          <span data-lines={1}>
            {isPraise ? `${shortened(name, NAME_LENGTH) || "-"}刚刚赞了你` : `夺得${convertDate(time, "MMDD") ?? ""}排行榜冠军`}
          </span>
          <img className={styles.arrow} src={image.icon.arrow} alt="" />
        </span>
      </BaseTouchable>
    </div>
  );
}

/**
 * Ranks up to 3 get the leading style. A missing rank doesn't, and shows "-".
 */
const Victory = ({ message: { ordinal, num } }: { message: TalentMessage }) => (
  <span className={`${styles.victory} ${ordinal !== undefined && ordinal <= LAST_MEDAL_RANK ? styles.leading : ""}`}>
    <Figure name="名次">{ordinal ?? "-"}</Figure>
    <Figure name="访客数">{num ?? "-"}</Figure>
  </span>
);

/**
 * The value comes first, so rank 3 with 17 visitors reads "3名次17访客数".
 */
const Figure = ({ name, children }: { name: string; children: ReactNode }) => (
  <span className={styles.figure}>
    <b>{children}</b>
    {name}
  </span>
);

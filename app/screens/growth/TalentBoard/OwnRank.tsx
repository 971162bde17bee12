/*
 * Draws a bar with the adviser's rank, clue count and gap to the next higher rank, beside the
 * button for the morning paper. Missing numbers count as 0, so a board without `ordinal` shows 暂无.
 * Ranks without a text of their own get two digits, such as "07" for 7.
 */
import { twoDigits } from "@/common/displayText";
import type { TalentRank } from "@/net/records/TalentRank";
import { PaperButton } from "./PaperButton";
import styles from "./OwnRank.module.css";

/** Ranks that are shown as text. 0 means no rank. */
const words: Readonly<Record<number, string>> = { 0: "暂无", 1: "王者之位" };

interface Props {
  board: TalentRank;
  onForward: () => void;
}

/** The signed-in adviser's rank, at the bottom of the board. */
export const OwnRank = ({ board: { ordinal = 0, num = 0, interval = 0 }, onForward }: Props) => (
  <div className={styles.bar}>
    <Figure name="我的排名">{words[ordinal] ? <span>{words[ordinal]}</span> : <b>{twoDigits(ordinal)}</b>}</Figure>
    <Figure name="线索数">
      <b>{num}</b>
    </Figure>
    <Figure name="较上一名还差">
      <b>{interval}</b>
      <small>个线索</small>
    </Figure>
    <PaperButton onPress={onForward} />
  </div>
);

/**
 * The value precedes its name in the markup, so rank 7 reads "07我的排名".
 */
const Figure = ({ name, children }: { name: string; children: React.ReactNode }) => (
  <div className={styles.figure}>
    <span className={styles.value}>{children}</span>
    <span className={styles.name}>{name}</span>
  </div>
);

/*
 * Draws one expert as a row with a tick, a picture and a name, and hands the expert back to its
 * parent when pressed. It keeps no state: the parent decides what is ticked.
 */
import { image } from "@/common";
import { screenPictures } from "@/common/images/screenPictures";
import { BaseTouchable } from "@/components/baseControls";
import type { ImExpert } from "@/net/records/ImExpert";
import { RoundPicture } from "@/uiKit";
import styles from "./ExpertPicker.module.css";

interface ExpertRowProps {
  expert: ImExpert;
  /** In the conversation already: shows ticked and stays so. */
  isMember: boolean;
  isChosen: boolean;
  /**
   * Receives the whole expert, so one handler can serve all rows.
   */
  onPress: (expert: ImExpert) => void;
}

export function ExpertRow({ expert, isMember, isChosen, onPress }: ExpertRowProps) {
  const { headUrl, expertName, employeeName } = expert;
  // Drives both `aria-pressed` and the icon, so the two can't disagree.
  const isTicked = isMember || isChosen;
  return (
    <BaseTouchable
      isRow
      className={styles.row}
      aria-pressed={isTicked}
      disabled={isMember}
      debounceMillisecond={0}
      onPress={() => onPress(expert)}
    >
      <img src={isTicked ? image.icon.selected : screenPictures.chat.unselected} alt="" />
      <RoundPicture uri={headUrl} size={40} blank={image.studio.im.defaultAvator} />
      <span data-lines={1}>{expertName || employeeName || "-"}</span>
    </BaseTouchable>
  );
}

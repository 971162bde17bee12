/*
 * Draws one headline as a radio button and keeps no state: the tick follows `isSelected`, so a
 * press changes nothing until the parent renders again.
 */
import { image } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import type { HeadlineItem } from "@/net/records/Headline";
import styles from "./CandidateCard.module.css";

interface Props {
  item: HeadlineItem;
  isSelected: boolean;
  onPress: () => void;
}

export function CandidateCard({ item: { title, content }, isSelected, onPress }: Props) {
  // Exposes the choice to assistive technology, because the tick picture has an empty `alt`.
  const radio = { role: "radio", "aria-checked": isSelected };
  return (
    <BaseTouchable {...radio} debounceMillisecond={0} className={styles.card} onPress={onPress}>
      <b>{title}</b>
      {content && <span>{content}</span>}
      <img src={isSelected ? image.icon.check : image.icon.uncheck} alt="" />
    </BaseTouchable>
  );
}

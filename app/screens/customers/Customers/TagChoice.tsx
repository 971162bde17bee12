import { useState } from "react";
import { image } from "@/common/image";
import { BaseTouchable } from "@/components/baseControls";
import type { Id } from "@/net/records/Id";
import type { FilterTag, TagSection } from "./customerFilter";
import styles from "./TagChoice.module.css";

interface TagChoiceProps extends TagSection {
  chosen?: readonly Id[];
  onPress: (tag: FilterTag) => void;
}

/** Two rows of four tags. */
const COLLAPSED_TAG_COUNT = 8;

/** Tags of which any number can be chosen. A long list is collapsed at first, unless one of the hidden tags is chosen. */
export function TagChoice({ title, tags, chosen = [], onPress }: TagChoiceProps) {
  const isChosen = ({ value }: FilterTag) => chosen.includes(value);
  const [showsMore, setShowsMore] = useState(() => tags.slice(COLLAPSED_TAG_COUNT).some(isChosen));
  return (
    <div>
      <div className={styles.head}>
        <h2>{title}</h2>
        {tags.length > COLLAPSED_TAG_COUNT && (
          <BaseTouchable aria-expanded={showsMore} debounceMillisecond={0} onPress={() => setShowsMore(!showsMore)}>
            显示全部
            <img src={image.investor.triangleBlue} alt="" />
          </BaseTouchable>
        )}
      </div>
      <div className={styles.tags}>
        {tags.slice(0, showsMore ? undefined : COLLAPSED_TAG_COUNT).map((tag) => (
          <BaseTouchable key={tag.value} aria-pressed={isChosen(tag)} debounceMillisecond={0} onPress={() => onPress(tag)}>
            {tag.name}
          </BaseTouchable>
        ))}
      </div>
    </div>
  );
}

/*
 * Edits a draft of the customer filter through tag presses and typed limits. The draft lives in
 * the panel's own state and reaches the parent only when 确定 is pressed. 重置 empties the draft but
 * doesn't confirm it, so the list keeps its old filter until then.
 */
import { Fragment, useState } from "react";
import { BaseTextInput, BaseTouchable } from "@/components/baseControls";
import { type CustomerFilter, type FilterTag, rangeSections, tagSections, withTag } from "./customerFilter";
import { TagChoice } from "./TagChoice";
import styles from "./FilterPanel.module.css";

interface FilterPanelProps {
  /** The filter that was confirmed last. */
  filter: CustomerFilter;
  /**
   * May be empty, which leaves the 风险评测 section without tags.
   */
  riskLevels: readonly FilterTag[];
  onConfirm: (chosen: CustomerFilter) => void;
}

/** Lets the adviser filter the customers. It is shown instead of the list until the filter is confirmed. */
export function FilterPanel({ filter, riskLevels, onConfirm }: FilterPanelProps) {
  // The prop is only the starting value. If it changes while the panel is mounted, the draft
  // doesn't follow.
  const [chosen, setChosen] = useState(filter);
  // Used as a key: a new number remounts the tag sections. They then decide afresh whether to
  // start expanded, and as the draft is emptied in the same render, long lists are collapsed
  // again.
  const [resetCount, setResetCount] = useState(0);
  const reset = () => {
    setResetCount(resetCount + 1);
    setChosen({});
  };
  return (
    <section className={styles.panel} aria-label="筛选">
      <div className={styles.sections}>
        <Fragment key={resetCount}>
          {tagSections(riskLevels).map((section) => (
            <TagChoice
              key={section.field}
              {...section}
              chosen={chosen[section.field]}
              onPress={(tag) => setChosen(withTag(chosen, section, tag))}
            />
          ))}
        </Fragment>
        {rangeSections.map(({ title, keyboardType, bounds }) => (
          <div key={title}>
            <h2>{title}</h2>
            <div className={styles.bounds}>
              {bounds.map(({ field, placeholder }) => (
                <BaseTextInput
                  key={field}
                  value={chosen[field]}
                  placeholder={placeholder}
                  aria-label={placeholder}
                  keyboardType={keyboardType}
                  onChangeText={(text) => setChosen({ ...chosen, [field]: text })}
                />
              ))}
            </div>
          </div>
        ))}
      </div>
      <div className={styles.buttons}>
        <BaseTouchable onPress={reset}>重置</BaseTouchable>
        <BaseTouchable onPress={() => onConfirm(chosen)}>确定</BaseTouchable>
      </div>
    </section>
  );
}

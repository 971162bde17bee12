import { Fragment, useState } from "react";
import { BaseTextInput, BaseTouchable } from "@/components/baseControls";
import { type CustomerFilter, type FilterTag, rangeSections, tagSections, withTag } from "./customerFilter";
import { TagChoice } from "./TagChoice";
import styles from "./FilterPanel.module.css";

interface FilterPanelProps {
  filter: CustomerFilter;
  riskLevels: readonly FilterTag[];
  onChange: (filter: CustomerFilter) => void;
  onConfirm: () => void;
}

/** Says which customers the list shows. It takes the list's place until that is settled. */
export function FilterPanel({ filter, riskLevels, onChange, onConfirm }: FilterPanelProps) {
  const [resets, setResets] = useState(0);
  const reset = () => {
    setResets(resets + 1);
    onChange({});
  };
  return (
    <section className={styles.panel} aria-label="筛选">
      <div className={styles.sections}>
        <Fragment key={resets}>
          {tagSections(riskLevels).map((section) => (
            <TagChoice
              key={section.field}
              {...section}
              chosen={filter[section.field]}
              onPress={(tag) => onChange(withTag(filter, section, tag))}
            />
          ))}
        </Fragment>
        {rangeSections.map(({ title, bounds }) => (
          <div key={title}>
            <h2>{title}</h2>
            <div className={styles.bounds}>
              {bounds.map(({ field, placeholder }) => (
                <BaseTextInput
                  key={field}
                  value={filter[field]}
                  placeholder={placeholder}
                  aria-label={placeholder}
                  keyboardType="numeric"
                  onChangeText={(text) => onChange({ ...filter, [field]: text })}
                />
              ))}
            </div>
          </div>
        ))}
      </div>
      <div className={styles.buttons}>
        <BaseTouchable onPress={reset}>重置</BaseTouchable>
        <BaseTouchable onPress={onConfirm}>确定</BaseTouchable>
      </div>
    </section>
  );
}

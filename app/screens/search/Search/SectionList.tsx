import type { ReactNode, Ref } from "react";
import { BaseTouchable } from "@/components/baseControls";
import type { SearchSection } from "@/net/records/SearchSection";
import { resultCalls } from "../results/resultCalls";
import styles from "./SectionList.module.css";

interface SectionListProps {
  /** The element that scrolls. */
  ref?: Ref<HTMLDivElement>;
  sections: SearchSection[];
  renderItem: (section: SearchSection, item: SearchSection["data"][number]) => ReactNode;
  onOpenAll: (section: SearchSection) => void;
}

/** The first results of each kind. */
export function SectionList({ ref, sections, renderItem, onOpenAll }: SectionListProps) {
  return (
    <div ref={ref} className={styles.list}>
      {sections.map((section) => (
        <section key={section.type}>
          <h2>{section.name}</h2>
          {section.data.map((item, index) => (
            <div key={index}>{renderItem(section, item)}</div>
          ))}
          {section.hasMore === true && Object.hasOwn(resultCalls, section.type) && (
            <BaseTouchable isRow className={styles.all} onPress={() => onOpenAll(section)}>
              查看全部 <b>{section.totalCount || 0}</b> 条结果
            </BaseTouchable>
          )}
        </section>
      ))}
    </div>
  );
}

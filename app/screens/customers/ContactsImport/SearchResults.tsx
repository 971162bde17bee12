import { useCallback } from "react";
import { BaseTouchable } from "@/components/baseControls";
import { EmptyView } from "@/components/EmptyView/EmptyView";
import { VirtualRows } from "@/components/VirtualRows/VirtualRows";
import { type ContactEntry, isSameContact } from "./ContactEntry";
import { ContactRow } from "./ContactRow";
import styles from "./SearchResults.module.css";

interface SearchResultsProps {
  contacts: readonly ContactEntry[];
  selected: readonly ContactEntry[];
  onSelect: (contact: ContactEntry) => void;
  /** True if the contacts are the results of an earlier search, which can be cleared. */
  isHistory: boolean;
  onClear: () => void;
}

export function SearchResults({ contacts, selected, onSelect, isHistory, onClear }: SearchResultsProps) {
  const drawRow = useCallback(
    (contact: ContactEntry) => (
      <ContactRow contact={contact} isSelected={selected.some((one) => isSameContact(one, contact))} onSelect={onSelect} />
    ),
    [selected, onSelect],
  );
  if (contacts.length === 0 && !isHistory) return <EmptyView title="暂无搜索结果" />;
  const header = isHistory && (
    <div className={styles.history}>
      搜索历史
      <BaseTouchable onPress={onClear}>清空</BaseTouchable>
    </div>
  );
  return <VirtualRows items={contacts} drawRow={drawRow} header={header || undefined} />;
}

import { useCallback, useMemo, useRef } from "react";
import { VirtualRows } from "@/components/VirtualRows/VirtualRows";
import { type ContactEntry, isSameContact } from "./ContactEntry";
import { CONTACT_ROW_HEIGHT, ContactRow } from "./ContactRow";
import { contactSections } from "./contactSections";
import { LetterIndex } from "./LetterIndex";
import styles from "./ContactList.module.css";

const LETTER_HEIGHT = 30;

interface ContactListProps {
  contacts: readonly ContactEntry[];
  selected: readonly ContactEntry[];
  onSelect: (contact: ContactEntry) => void;
  /** Hides the list without losing its scroll position. */
  isHidden: boolean;
}

/** All contacts, grouped by the first letter of their names. */
export function ContactList({ contacts, selected, onSelect, isHidden }: ContactListProps) {
  const area = useRef<HTMLDivElement>(null);
  const sections = useMemo(() => contactSections(contacts), [contacts]);
  const rows = useMemo(() => sections.flatMap(({ prefix, data }) => [prefix, ...data]), [sections]);
  const drawRow = useCallback(
    (row: string | ContactEntry) =>
      typeof row === "string" ? (
        <h2 className={styles.letter} style={{ height: LETTER_HEIGHT }}>
          {row}
        </h2>
      ) : (
        <ContactRow contact={row} isSelected={selected.some((one) => isSameContact(one, row))} onSelect={onSelect} />
      ),
    [selected, onSelect],
  );
  const showLetter = (letter: string) => {
    const above = rows.slice(0, rows.indexOf(letter));
    area.current!.scrollTop = above.reduce<number>((top, row) => top + heightOf(row), 0);
  };
  return (
    <div className={styles.list} hidden={isHidden}>
      {/* The key discards the measured positions when contacts are added. */}
      <VirtualRows key={rows.length} ref={area} items={rows} drawRow={drawRow} heightOf={heightOf} />
      <LetterIndex letters={sections.map(({ prefix }) => prefix)} onChoose={showLetter} />
    </div>
  );
}

const heightOf = (row: string | ContactEntry) => (typeof row === "string" ? LETTER_HEIGHT : CONTACT_ROW_HEIGHT);

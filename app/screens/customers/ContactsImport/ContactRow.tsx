import { Checkbox } from "@/uiKit";
import type { ContactEntry } from "./ContactEntry";
import styles from "./ContactRow.module.css";

export const CONTACT_ROW_HEIGHT = 80;

interface ContactRowProps {
  contact: ContactEntry;
  isSelected: boolean;
  onSelect: (contact: ContactEntry) => void;
}

export function ContactRow({ contact, isSelected, onSelect }: ContactRowProps) {
  return (
    <div className={styles.row} style={{ height: CONTACT_ROW_HEIGHT }}>
      <Checkbox
        checked={isSelected}
        style={{ gap: 14, width: "100%", height: "100%", padding: "0 14px" }}
        onChange={() => onSelect(contact)}
      >
        <span className={styles.text}>
          {contact.name}
          <small>{contact.tel}</small>
        </span>
      </Checkbox>
    </div>
  );
}

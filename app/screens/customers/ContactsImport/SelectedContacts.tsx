import { BaseTouchable } from "@/components/baseControls";
import type { ContactEntry } from "./ContactEntry";
import styles from "./SelectedContacts.module.css";

interface SelectedContactsProps {
  contacts: readonly ContactEntry[];
  onRemove: (contact: ContactEntry) => void;
}

export function SelectedContacts({ contacts, onRemove }: SelectedContactsProps) {
  return (
    <section aria-label="已选联系人" className={styles.strip}>
      {contacts.map((contact) => (
        <BaseTouchable key={contact.tel + contact.name} aria-label={`取消选择${contact.name}`} onPress={() => onRemove(contact)}>
          {contact.name}
        </BaseTouchable>
      ))}
    </section>
  );
}

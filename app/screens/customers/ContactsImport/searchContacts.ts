import type { ContactEntry } from "./ContactEntry";

/** Finds contacts by their number or name. If `key` consists of Latin letters, it is compared with the name's pinyin. */
export function searchContacts(contacts: readonly ContactEntry[], key: string): ContactEntry[] {
  const letters = /^[a-z]+$/i.test(key) && key.toLowerCase();
  return contacts.filter(({ name, tel, alphabet }) => (letters ? alphabet.includes(letters) : name.includes(key)) || tel.includes(key));
}

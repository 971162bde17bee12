import type { ContactEntry } from "./ContactEntry";

/** Searches Latin letters in the pinyin and any other text in the name. Also searches the number. */
export function searchContacts(contacts: readonly ContactEntry[], key: string): ContactEntry[] {
  const letters = /^[a-z]+$/i.test(key) && key.toLowerCase();
  return contacts.filter(({ name, tel, alphabet }) => (letters ? alphabet.includes(letters) : name.includes(key)) || tel.includes(key));
}

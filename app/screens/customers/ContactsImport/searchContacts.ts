import type { ContactEntry } from "./ContactEntry";

/** Letters are looked for in the pinyin, anything else in the name, and both in the number. */
export function searchContacts(contacts: readonly ContactEntry[], key: string): ContactEntry[] {
  const letters = /^[a-z]+$/i.test(key) && key.toLowerCase();
  return contacts.filter(({ name, tel, alphabet }) => (letters ? alphabet.includes(letters) : name.includes(key)) || tel.includes(key));
}

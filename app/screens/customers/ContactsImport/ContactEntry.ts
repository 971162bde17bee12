/** Somebody who can be imported, known by name and number together. */
export interface ContactEntry {
  name: string;
  /** A mobile number of eleven digits. */
  tel: string;
  /** The name in pinyin, in lower case. */
  alphabet: string;
}

export const isSameContact = (one: ContactEntry, other: ContactEntry): boolean => one.name === other.name && one.tel === other.tel;

/** Without those who are the given one. */
export const withoutContact = (contacts: readonly ContactEntry[], contact: ContactEntry): ContactEntry[] =>
  contacts.filter((one) => !isSameContact(one, contact));

/** A contact that can be imported. Name and number together identify it. */
export interface ContactEntry {
  name: string;
  /** A mobile number of eleven digits. */
  tel: string;
  /** The name in pinyin, in lower case. */
  alphabet: string;
}

export const isSameContact = (one: ContactEntry, other: ContactEntry): boolean => one.name === other.name && one.tel === other.tel;

export const withoutContact = (contacts: readonly ContactEntry[], contact: ContactEntry): ContactEntry[] =>
  contacts.filter((one) => !isSameContact(one, contact));

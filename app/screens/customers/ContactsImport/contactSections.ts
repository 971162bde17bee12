import type { ContactEntry } from "./ContactEntry";

export interface ContactSection {
  /** From "A" to "Z", and last "#" for all that begins otherwise. */
  prefix: string;
  data: ContactEntry[];
}

/** One for each first letter that occurs. Within them the contacts keep their order. */
export function contactSections(contacts: readonly ContactEntry[]): ContactSection[] {
  const sections = new Map(Array.from("ABCDEFGHIJKLMNOPQRSTUVWXYZ#", (prefix): [string, ContactEntry[]] => [prefix, []]));
  for (const contact of contacts) (sections.get(contact.alphabet.charAt(0).toUpperCase()) ?? sections.get("#")!).push(contact);
  return [...sections].filter(([, data]) => data.length > 0).map(([prefix, data]) => ({ prefix, data }));
}

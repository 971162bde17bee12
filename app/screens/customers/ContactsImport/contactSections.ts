import type { ContactEntry } from "./ContactEntry";

export interface ContactSection {
  /** "A" to "Z", or "#" for names that begin with anything else. */
  prefix: string;
  data: ContactEntry[];
}

/** Groups the contacts by first letter. They keep their order within a section. */
export function contactSections(contacts: readonly ContactEntry[]): ContactSection[] {
  const sections = new Map(Array.from("ABCDEFGHIJKLMNOPQRSTUVWXYZ#", (prefix): [string, ContactEntry[]] => [prefix, []]));
  for (const contact of contacts) (sections.get(contact.alphabet.charAt(0).toUpperCase()) ?? sections.get("#")!).push(contact);
  return [...sections].filter(([, data]) => data.length > 0).map(([prefix, data]) => ({ prefix, data }));
}

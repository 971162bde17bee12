import { untrusted } from "@/common/untrusted";

interface Preference {
  name?: string;
  /** Numbers as numbers, also where they come as text; how much somebody likes a product is in words. */
  weight?: number | string;
}

/** What the recommendation service sends as the JSON text of a list. One that can't be read holds nothing. */
export const preferencesIn = (text: unknown): Preference[] => untrusted.jsonList(text, read) ?? [];

function read(entry: unknown): Preference | undefined {
  const { tag, name, weight } = untrusted.record(entry) ?? {};
  return { name: untrusted.text(tag) ?? untrusted.text(name), weight: untrusted.number(weight) ?? untrusted.text(weight) };
}

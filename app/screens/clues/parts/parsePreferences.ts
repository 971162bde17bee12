import { safeParse } from "@/common/safeParse";

interface Preference {
  name?: string;
  /** Numbers as numbers, also where they come as text; how much somebody likes a product is in words. */
  weight?: number | string;
}

/** What the recommendation service sends as the JSON text of a list. One that can't be read holds nothing. */
export const parsePreferences = (text: unknown): Preference[] => safeParse.jsonList(text, read) ?? [];

function read(entry: unknown): Preference | undefined {
  const { tag, name, weight } = safeParse.record(entry) ?? {};
  return { name: safeParse.text(tag) ?? safeParse.text(name), weight: safeParse.number(weight) ?? safeParse.text(weight) };
}

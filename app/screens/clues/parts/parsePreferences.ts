import { safeParse } from "@/common/safeParse";

interface Preference {
  name?: string;
  /** A number, or a word such as "较高" for products. */
  weight?: number | string;
}

/** Parses a list of the recommendation service, which sends it as JSON text. Returns an empty list if the text is malformed. */
export const parsePreferences = (text: unknown): Preference[] => safeParse.jsonList(text, read) ?? [];

function read(entry: unknown): Preference | undefined {
  const { tag, name, weight } = safeParse.record(entry) ?? {};
  return { name: safeParse.text(tag) ?? safeParse.text(name), weight: safeParse.number(weight) ?? safeParse.text(weight) };
}

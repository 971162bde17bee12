import { asList, asNumber, asRecord, asString, parseJson } from "@/common/outsideValues";

interface Preference {
  name?: string;
  /** A number, or a word such as "较高" for products. */
  weight?: number | string;
}

/** Parses a list of the recommendation service, which sends it as JSON text. Returns an empty list if the text is malformed. */
export const parsePreferences = (text: unknown): Preference[] => asList(parseJson(text), read) ?? [];

function read(entry: unknown): Preference | undefined {
  const { tag, name, weight } = asRecord(entry) ?? {};
  return { name: asString(tag) ?? asString(name), weight: asNumber(weight) ?? asString(weight) };
}

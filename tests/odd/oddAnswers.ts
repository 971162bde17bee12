import { isRecord } from "@/common/isRecord";

type Change = (payload: unknown) => unknown;

/**
 * Replaces the fields of a payload, at any depth, by the results of `change`. Keeps a field if the result is undefined. A field has the
 * same path in all entries of a list.
 */
function replaceFields(payload: unknown, change: (value: unknown, path: string) => unknown, above = ""): unknown {
  if (Array.isArray(payload)) return payload.map((entry) => replaceFields(entry, change, above));
  if (!isRecord(payload)) return payload;
  const fields = Object.entries(payload).map(([name, value]) => {
    const path = above ? `${above}.${name}` : name;
    const changed = change(value, path);
    return [name, changed === undefined ? replaceFields(value, change, path) : changed] as const;
  });
  return Object.fromEntries(fields);
}

/** Wrong payloads that a server may send by mistake, by their names in the report. */
const oddAnswers: Record<string, Change> = {
  "[null]": () => [null],
  null: () => null,
  '""': () => "",
  "a number": () => 7,
  "a text": () => "字",
  "{}": () => ({}),
  "[]": () => [],
  "records without fields": (payload) => (Array.isArray(payload) ? payload.map(() => ({})) : {}),
  "inner records without fields": (payload) => replaceFields(payload, (value) => (isRecord(value) ? {} : undefined)),
  "texts as numbers": (payload) => replaceFields(payload, (value) => (typeof value === "string" ? 7 : undefined)),
  "other texts": (payload) => replaceFields(payload, (value) => (typeof value === "string" ? "字" : undefined)),
  "numbers as texts": (payload) => replaceFields(payload, (value) => (typeof value === "number" ? "字" : undefined)),
  "lists and records as texts": (payload) => replaceFields(payload, (value) => (typeof value === "object" ? "字" : undefined)),
  "lists and records as numbers": (payload) => replaceFields(payload, (value) => (typeof value === "object" ? 7 : undefined)),
  "lists as records, records as lists": (payload) =>
    replaceFields(payload, (value) => (Array.isArray(value) ? { odd: 7 } : isRecord(value) ? [7] : undefined)),
  "fields as records": (payload) => replaceFields(payload, (value) => (typeof value === "object" ? undefined : { odd: 7 })),
  "fields as lists": (payload) => replaceFields(payload, (value) => (typeof value === "object" ? undefined : [7])),
};

/** The fields in which the services return their data. */
const payloadFields = ["value", "rows", "param", "data"];

/** Returns wrong variants of a reply's body, by descriptions of their faults. */
export type MakeOdd = (body: string) => Map<string, string>;

/** Replaces the whole payload, or all values of one type in it. */
export const withOddPayload: MakeOdd = (body) => variants(body, () => Object.entries(oddAnswers));

const toNull = () => null;

const changeAt =
  (path: string, change: Change): Change =>
  (payload) =>
    replaceFields(payload, (value, place) => (place === path ? change(value) : undefined));

/** Replaces one field or the whole payload by null, or a number by its text. */
export const withOddField: MakeOdd = (body) =>
  variants(body, (payload) => {
    const changes = new Map<string, Change>([["no data", toNull]]);
    replaceFields(payload, (value, path) => {
      changes.set(`${path} as null`, changeAt(path, toNull));
      if (typeof value === "number") changes.set(`${path} as text`, changeAt(path, String));
    });
    return changes;
  });

/** Returns the changed bodies, without duplicates and those equal to the original. */
function variants(body: string, changesFor: (payload: unknown) => Iterable<[string, Change]>): Map<string, string> {
  const reply = JSON.parse(body) as Record<string, unknown>;
  const field = payloadFields.find((name) => name in reply);
  const payload = field ? reply[field] : reply;
  const odd = new Map<string, string>();
  const known = new Set([body]);
  for (const [kind, change] of changesFor(payload)) {
    const other = JSON.stringify(field ? { ...reply, [field]: change(payload) } : change(payload));
    if (!known.has(other)) odd.set(kind, other);
    known.add(other);
  }
  return odd;
}

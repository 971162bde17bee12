import { isRecord } from "@/common/isRecord";

type Change = (payload: unknown) => unknown;

/** Changes what a payload's records hold, at any depth, where `change` answers something. A field's path is the same in all entries of a list. */
function within(payload: unknown, change: (value: unknown, path: string) => unknown, above = ""): unknown {
  if (Array.isArray(payload)) return payload.map((entry) => within(entry, change, above));
  if (!isRecord(payload)) return payload;
  const fields = Object.entries(payload).map(([name, value]) => {
    const path = above ? `${above}.${name}` : name;
    const changed = change(value, path);
    return [name, changed === undefined ? within(value, change, path) : changed] as const;
  });
  return Object.fromEntries(fields);
}

/** What a server may answer by mistake in the place of a payload, each under the name that the report gives it. */
const oddAnswers: Record<string, Change> = {
  "[null]": () => [null],
  null: () => null,
  '""': () => "",
  "a number": () => 7,
  "a text": () => "字",
  "{}": () => ({}),
  "[]": () => [],
  "records without fields": (payload) => (Array.isArray(payload) ? payload.map(() => ({})) : {}),
  "inner records without fields": (payload) => within(payload, (value) => (isRecord(value) ? {} : undefined)),
  "texts as numbers": (payload) => within(payload, (value) => (typeof value === "string" ? 7 : undefined)),
  "other texts": (payload) => within(payload, (value) => (typeof value === "string" ? "字" : undefined)),
  "numbers as texts": (payload) => within(payload, (value) => (typeof value === "number" ? "字" : undefined)),
  "lists and records as texts": (payload) => within(payload, (value) => (typeof value === "object" ? "字" : undefined)),
  "lists and records as numbers": (payload) => within(payload, (value) => (typeof value === "object" ? 7 : undefined)),
  "lists as records, records as lists": (payload) =>
    within(payload, (value) => (Array.isArray(value) ? { odd: 7 } : isRecord(value) ? [7] : undefined)),
  "fields as records": (payload) => within(payload, (value) => (typeof value === "object" ? undefined : { odd: 7 })),
  "fields as lists": (payload) => within(payload, (value) => (typeof value === "object" ? undefined : [7])),
};

/** Where the services put what they were asked for. */
const payloads = ["value", "rows", "param", "data"];

/** How bodies are made odd: each by what is odd about it. */
export type MakeOdd = (body: string) => Map<string, string>;

/** The whole payload, or all values of a kind in it, are others. */
export const withOddPayload: MakeOdd = (body) => variants(body, () => Object.entries(oddAnswers));

const toNull = () => null;

const changeAt =
  (path: string, change: Change): Change =>
  (payload) =>
    within(payload, (value, place) => (place === path ? change(value) : undefined));

/** One field of the payload, or all of it, is null, or a number comes as its text. */
export const withOddField: MakeOdd = (body) =>
  variants(body, (payload) => {
    const changes = new Map<string, Change>([["no data", toNull]]);
    within(payload, (value, path) => {
      changes.set(`${path} as null`, changeAt(path, toNull));
      if (typeof value === "number") changes.set(`${path} as text`, changeAt(path, String));
    });
    return changes;
  });

/** The bodies that differ from the true one and from each other. */
function variants(body: string, changesFor: (payload: unknown) => Iterable<[string, Change]>): Map<string, string> {
  const reply = JSON.parse(body) as Record<string, unknown>;
  const field = payloads.find((name) => name in reply);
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

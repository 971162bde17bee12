import { isRecord } from "@/common/isRecord";

type Change = (payload: unknown) => unknown;

/** Changes what a payload's records hold, at any depth, where `change` answers something. */
function within(payload: unknown, change: Change): unknown {
  if (Array.isArray(payload)) return payload.map((entry) => within(entry, change));
  if (!isRecord(payload)) return payload;
  return Object.fromEntries(Object.entries(payload).map(([name, value]) => [name, change(value) ?? within(value, change)]));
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

/** The bodies that differ from the true one and from each other, by what is odd about them. */
export function oddBodies(body: string): Map<string, string> {
  const reply = JSON.parse(body) as Record<string, unknown>;
  const field = payloads.find((name) => name in reply);
  const odd = new Map<string, string>();
  const known = new Set([body]);
  for (const [kind, change] of Object.entries(oddAnswers)) {
    const changed = JSON.stringify(field ? { ...reply, [field]: change(reply[field]) } : change(reply));
    if (!known.has(changed)) odd.set(kind, changed);
    known.add(changed);
  }
  return odd;
}

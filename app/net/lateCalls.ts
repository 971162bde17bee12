import { catalogue, type CallName } from "./catalogue";

/** The calls whose data change with a save. */
const changing = new Set(Object.values(catalogue).flatMap((call): readonly string[] => ("changes" in call ? call.changes : [])));

/** The calls that each running query depends on, by the unique name of the function in which `traceCalls` runs it. */
const running = new Map<string, ReadonlySet<object>>();
let count = 0;

/** Runs `send` in a function with a unique name, by which `checkLateCall` recognises the calls that `send` makes later. */
export async function traceCalls<Reply>(calls: ReadonlySet<object>, send: () => Promise<Reply>): Promise<Reply> {
  count += 1;
  const name = `liveData${count}`;
  const named = { [name]: async () => await send() };
  running.set(name, calls);
  try {
    return await named[name]!();
  } finally {
    running.delete(name);
  }
}

/**
 * Throws an error if a query makes this call after its first `await` and hasn't named it with `dependsOn`. Otherwise, nobody
 * would notice that the query doesn't reload after saves. Only for development and tests, because not all browsers list the
 * waiting functions in stack traces.
 */
export function checkLateCall(call: object): void {
  // Only exists in Chromium and Node.js.
  const traces = Error as { stackTraceLimit?: number };
  const limit = traces.stackTraceLimit;
  traces.stackTraceLimit = 100;
  const [name = ""] = /liveData\d+/.exec(new Error().stack ?? "") ?? [];
  traces.stackTraceLimit = limit;
  const calls = running.get(name);
  const late = (Object.keys(catalogue) as CallName[]).find((known) => catalogue[known] === call);
  if (!calls || calls.has(call) || !late || !changing.has(late)) return;
  throw new Error(`Call dependsOn("${late}") before the first await of this query. Otherwise, its data don't reload after saves.`);
}

import { onAnotherChance } from "@/common/anotherChance";
import { type CallName, catalogue } from "./catalogue";

/** Data on the screen that can be loaded again. */
export interface LiveData {
  /** The calls that the data came from. */
  readonly sources: SourceCalls;
  /** True if the last request got no reply. What the platform has refused isn't requested again automatically. */
  needsRetry(): boolean;
  /** Loads the data again without showing an error. */
  reload(): unknown;
}

/** The declarations of calls. */
export type SourceCalls = Set<object>;

const FIRST_PAUSE_MS = 5000;
const LONGEST_PAUSE_MS = 5 * 60_000;

const live = new Set<LiveData>();

/** Keeps the data current until the returned function is called. */
export function keepCurrent(data: LiveData): () => void {
  live.add(data);
  return () => {
    live.delete(data);
    if (live.size === 0) stopRetrying();
  };
}

/** Reloads whatever the screens show of these calls. */
export function invalidate(...names: CallName[]): void {
  const changed = names.map((name) => catalogue[name]);
  for (const data of live) if (changed.some((call) => data.sources.has(call))) data.reload();
}

function retryFailed(): void {
  for (const data of live) if (data.needsRetry()) data.reload();
}
onAnotherChance(retryFailed);

let pause = FIRST_PAUSE_MS;
let timer: ReturnType<typeof setTimeout> | undefined;

/**
 * Takes note of a request's outcome. After a lost reply everything that has failed is requested again, at growing intervals:
 * browsers only report a connection that has gone, and not one that is too slow.
 */
export function noteOutcome(isAnswered: boolean): void {
  if (isAnswered) pause = FIRST_PAUSE_MS;
  if (isAnswered || timer) return;
  timer = setTimeout(() => {
    timer = undefined;
    retryFailed();
  }, pause);
  pause = Math.min(2 * pause, LONGEST_PAUSE_MS);
}

function stopRetrying(): void {
  clearTimeout(timer);
  timer = undefined;
  pause = FIRST_PAUSE_MS;
}

let sources: SourceCalls | undefined;

/** Adds the calls that `send` makes to a set. Calls after its first `await` don't count. */
export function collectSources<Result>(calls: SourceCalls, send: () => Result): Result {
  const outer = sources;
  sources = calls;
  try {
    return send();
  } finally {
    sources = outer;
  }
}

export function noteSource(call: object): void {
  sources?.add(call);
}

import { onAnotherChance } from "@/common/anotherChance";
import { type CallName, catalogue } from "./catalogue";
import type { SourceCalls } from "./sourceCalls";

/** Data on the screen that can be loaded again. */
export interface LiveData {
  readonly sources: SourceCalls;
  /** True if the last request got no reply. What the platform has refused isn't requested again automatically. */
  needsRetry(): boolean;
  /** Loads the data again without showing an error. */
  reload(): unknown;
}

const FIRST_PAUSE_MS = 5000;
const LONGEST_PAUSE_MS = 60_000;

const live = new Set<LiveData>();

/** Keeps the data current until the returned function is called. */
export function keepCurrent(data: LiveData): () => void {
  live.add(data);
  return () => {
    live.delete(data);
    if (live.size === 0) stopRetrying();
  };
}

/** The screen that opened last loads first: it is the one in front. */
function reload(isOutdated: (data: LiveData) => boolean): void {
  for (const data of [...live].toReversed()) if (isOutdated(data)) data.reload();
}

/** Reloads whatever the screens show of these calls. */
export function invalidate(...names: CallName[]): void {
  const changed = names.map((name) => catalogue[name]);
  reload(({ sources }) => changed.some((call) => sources.has(call)));
}

const retryFailed = () => reload((data) => data.needsRetry());
onAnotherChance(retryFailed);

let pause = FIRST_PAUSE_MS;
let timer: ReturnType<typeof setTimeout> | undefined;

/**
 * Takes note of a request's outcome. After a lost reply everything that has failed is requested again, at growing intervals:
 * browsers only report a connection that has gone, and not one that is too slow.
 */
export function noteOutcome(isAnswered: boolean): void {
  // A reply says nothing about other services that may be down.
  if (isAnswered && ![...live].some((data) => data.needsRetry())) pause = FIRST_PAUSE_MS;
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

import { onRetryAll } from "@/common/retryAll";
import type { Unsubscribe } from "@/native/createSignal";
import { type CallName, catalogue } from "./catalogue";
import type { SourceCalls } from "./sourceCalls";

/** Data that a screen shows. They reload after saves, and after a reply was lost. */
export interface LiveData {
  readonly sources: SourceCalls;
  /** True if the last request got no reply. A request that the platform has refused isn't repeated automatically. */
  needsRetry(): boolean;
  /** Loads the data again without showing an error. */
  reload(): unknown;
}

const FIRST_PAUSE_MS = 5000;
const MAX_PAUSE_MS = 60_000;

const live = new Set<LiveData>();

/** Keeps the data current until the returned function is called. */
export function keepCurrent(data: LiveData): Unsubscribe {
  live.add(data);
  return () => {
    live.delete(data);
    if (live.size === 0) stopRetrying();
  };
}

/** Reloads all outdated data. The newest ones come first, because they belong to the screen in front. */
function reload(isOutdated: (data: LiveData) => boolean): void {
  for (const data of [...live].toReversed()) if (isOutdated(data)) data.reload();
}

/** Reloads all data on the screens that were loaded with one of these calls. */
export function invalidate(...names: CallName[]): void {
  const changed = names.map((name) => catalogue[name]);
  reload(({ sources }) => changed.some((call) => sources.has(call)));
}

const retryFailed = () => reload((data) => data.needsRetry());
onRetryAll(retryFailed);

let pause = FIRST_PAUSE_MS;
let timer: ReturnType<typeof setTimeout> | undefined;

/**
 * Must be called after each request for live data. If the reply was lost, the request is repeated at growing intervals.
 * Browsers report when the network is back, but not when a slow connection gets faster.
 */
export function updateRetryTimer(hasReply: boolean): void {
  // The shortest pause applies again only when no reply is missing. Otherwise a service that is down would get requests
  // too often.
  if (hasReply && ![...live].some((data) => data.needsRetry())) pause = FIRST_PAUSE_MS;
  if (hasReply || timer) return;
  timer = setTimeout(() => {
    timer = undefined;
    retryFailed();
  }, pause);
  pause = Math.min(2 * pause, MAX_PAUSE_MS);
}

function stopRetrying(): void {
  clearTimeout(timer);
  timer = undefined;
  pause = FIRST_PAUSE_MS;
}

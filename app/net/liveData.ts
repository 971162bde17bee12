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

/** Reloads the data of these calls on all open screens. */
export function invalidate(...names: CallName[]): void {
  const changed = names.map((name) => catalogue[name]);
  reload(({ sources }) => changed.some((call) => sources.has(call)));
}

const retryFailed = () => reload((data) => data.needsRetry());
onRetryAll(retryFailed);

let pause = FIRST_PAUSE_MS;
let timer: ReturnType<typeof setTimeout> | undefined;

/**
 * Must be called after each request for live data. Repeats requests without a reply at growing intervals, because
 * browsers don't report when a slow connection gets faster.
 */
export function updateRetryTimer(hasReply: boolean): void {
  // Keeps the longer pause while any reply is missing: one service may be down while the others reply.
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

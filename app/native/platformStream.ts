import { appState } from "./appState";
import { deviceEvents } from "./deviceEvents";
import { readServerEvents, type ServerEvent } from "./readServerEvents";

const FIRST_PAUSE_MS = 1000;
const LONGEST_PAUSE_MS = 60_000;

const names = new Set(["DidReceiveMessage", "DidOpenMessage", "DidOtherDeviceLogin", "ConversationRefresh", "forceOffline"]);

let connection: AbortController | undefined;

/** Listens to what the platform has to tell the adviser whose token this is, until `disconnectPlatform`. */
export function connectPlatform(signIn: { address: string; token: string }): void {
  disconnectPlatform();
  connection = new AbortController();
  void keepListening(signIn, connection.signal);
}

export function disconnectPlatform(): void {
  connection?.abort();
  connection = undefined;
}

async function keepListening({ address, token }: { address: string; token: string }, signal: AbortSignal): Promise<void> {
  let pause = FIRST_PAUSE_MS;
  while (!signal.aborted) {
    const began = Date.now();
    const isRefused = await listen(`${address}/push/stream`, token, signal);
    if (isRefused) return;
    // A connection that held for a while was a good one, so the next pause is short again.
    if (Date.now() - began > LONGEST_PAUSE_MS) pause = FIRST_PAUSE_MS;
    await pauseOrReturn(pause, signal);
    pause = Math.min(pause * 2, LONGEST_PAUSE_MS);
  }
}

/** Ends with the connection. Answers whether the platform knows the token no longer. */
async function listen(url: string, token: string, signal: AbortSignal): Promise<boolean> {
  try {
    const reply = await fetch(url, {
      headers: { Accept: "text/event-stream", Authorization: `Bearer ${token}` },
      cache: "no-store",
      signal,
    });
    if (reply.status === 401) return true;
    if (reply.ok && reply.body) {
      for await (const event of readServerEvents(reply.body)) tell(event);
    }
  } catch {
    // Out of reach, or cut off: the next attempt follows.
  }
  return false;
}

function tell({ event, data }: ServerEvent): void {
  if (!names.has(event)) return;
  let payload: unknown;
  try {
    payload = JSON.parse(data);
  } catch {
    return;
  }
  // On its own, so that a handler that fails doesn't cut the connection.
  queueMicrotask(() => deviceEvents.emit(event, payload));
}

/** Ends early when the adviser comes back to the app, or when the connection is given up. */
function pauseOrReturn(milliseconds: number, signal: AbortSignal): Promise<void> {
  return new Promise((resolve) => {
    const end = () => {
      clearTimeout(timer);
      stop();
      signal.removeEventListener("abort", end);
      resolve();
    };
    const timer = setTimeout(end, milliseconds);
    const stop = appState.onChange((state) => state === "active" && end());
    signal.addEventListener("abort", end);
  });
}

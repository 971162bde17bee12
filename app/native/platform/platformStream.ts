import { appState } from "../appState";
import { deviceEvents } from "../deviceEvents";
import { idleTimeout } from "../idleTimeout";
import { network } from "../network";
import { readServerEvents, type ServerEvent } from "./readServerEvents";

const FIRST_PAUSE_MS = 1000;
/** Nobody's message should be late by more than that once the platform is back. */
export const MAX_PAUSE_MS = 15_000;
/** The platform gives a sign of life every 15 seconds. After so long without any the connection is dead, whatever the phone says. */
const SILENCE_MS = 40_000;
const MAX_REQUEST_MS = 20_000;

const names = new Set(["DidReceiveMessage", "DidOpenMessage", "DidOtherDeviceLogin", "ConversationRefresh", "forceOffline"]);

interface SignIn {
  address: string;
  token: string;
}

let signedIn: (SignIn & { connection: AbortController }) | undefined;

/**
 * Listens to what the platform has to tell the adviser whose token this is, until `disconnectPlatform`. Each new
 * connection is a "PlatformConnected" event: what was told before it is lost.
 */
export function connectPlatform(signIn: SignIn): void {
  disconnectPlatform();
  const connection = new AbortController();
  signedIn = { ...signIn, connection };
  void keepListening(signIn, connection.signal);
}

export function disconnectPlatform(): void {
  signedIn?.connection.abort();
  signedIn = undefined;
}

/**
 * Asks where the stream comes from, as the same adviser. Answers nothing when there is nobody to ask or the platform
 * won't answer; rejects when it can't now.
 */
export async function askPlatform(path: string, question: object, signal: AbortSignal): Promise<unknown> {
  if (!signedIn) return undefined;
  const { address, token } = signedIn;
  const { signal: ownSignal, clear } = idleTimeout(MAX_REQUEST_MS, signal);
  try {
    const reply = await fetch(address + path, {
      method: "POST",
      headers: { "Content-Type": "application/json", Authorization: `Bearer ${token}` },
      body: JSON.stringify(question),
      // It also arrives when the adviser closes the app right after it.
      keepalive: true,
      signal: ownSignal,
    });
    if (reply.status >= 500) throw new Error(`The platform answers ${reply.status}.`);
    return reply.ok ? await reply.json() : undefined;
  } finally {
    clear();
  }
}

async function keepListening({ address, token }: SignIn, signal: AbortSignal): Promise<void> {
  let pause = FIRST_PAUSE_MS;
  while (!signal.aborted) {
    const began = Date.now();
    const isRefused = await listen(`${address}/push/stream`, token, signal);
    if (isRefused) return;
    // A connection that held for a while was a good one, so the next pause is short again.
    if (Date.now() - began > MAX_PAUSE_MS) pause = FIRST_PAUSE_MS;
    await pauseOrReturn(pause, signal);
    pause = Math.min(pause * 2, MAX_PAUSE_MS);
  }
}

/** Ends with the connection. Answers whether the platform knows the token no longer. */
async function listen(url: string, token: string, signal: AbortSignal): Promise<boolean> {
  const life = idleTimeout(SILENCE_MS, signal);
  // What hung on the network before is dead, though it may not know it yet.
  const stop = network.onReconnect(life.abort);
  try {
    const reply = await fetch(url, {
      headers: { Accept: "text/event-stream", Authorization: `Bearer ${token}` },
      cache: "no-store",
      signal: life.signal,
    });
    if (reply.status === 401) return true;
    if (reply.ok && reply.body) {
      queueMicrotask(() => deviceEvents.emit("PlatformConnected"));
      for await (const event of readServerEvents(reply.body, life.restart)) tell(event);
    }
  } catch {
    // Out of reach, or cut off: the next attempt follows.
  } finally {
    stop();
    life.clear();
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

/** Ends early when the adviser or the network comes back, or when the connection is given up. */
function pauseOrReturn(milliseconds: number, signal: AbortSignal): Promise<void> {
  return new Promise((resolve) => {
    const end = () => {
      clearTimeout(timer);
      for (const stop of stops) stop();
      signal.removeEventListener("abort", end);
      resolve();
    };
    const timer = setTimeout(end, milliseconds);
    const stops = [appState.onChange((state) => state === "active" && end()), network.onReconnect(end)];
    signal.addEventListener("abort", end);
  });
}

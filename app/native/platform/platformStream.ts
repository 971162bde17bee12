import { appState } from "../appState";
import { deviceEvents } from "../deviceEvents";
import { idleTimeout } from "../idleTimeout";
import { network } from "../network";
import { readServerEvents, type ServerEvent } from "./readServerEvents";

const FIRST_PAUSE_MS = 1000;
/** The longest pause between two attempts. It is short, so that messages arrive soon after the platform is available again. */
export const MAX_PAUSE_MS = 15_000;
/** A connection without data for this time counts as dead, even if there was no error. The platform sends a heartbeat every 15 seconds. */
const HEARTBEAT_TIMEOUT_MS = 40_000;
const MAX_REQUEST_MS = 20_000;

const eventNames = new Set(["DidReceiveMessage", "DidOpenMessage", "DidOtherDeviceLogin", "ConversationRefresh", "forceOffline"]);

interface SignIn {
  address: string;
  token: string;
}

let signedIn: (SignIn & { connection: AbortController }) | undefined;

/**
 * Receives the platform's events for the adviser with this token until `disconnectPlatform` is called. `deviceEvents` emits
 * them. After each new connection, it also emits "PlatformConnected". The payload is false for the first attempt since
 * `connectPlatform`, and true for later ones, because events may have been missed before them.
 */
export function connectPlatform(signIn: SignIn): void {
  disconnectPlatform();
  const connection = new AbortController();
  signedIn = { ...signIn, connection };
  void keepConnected(signIn, connection.signal);
}

export function disconnectPlatform(): void {
  signedIn?.connection.abort();
  signedIn = undefined;
}

/**
 * Sends a request to the platform, with the address and the token of `connectPlatform`. Returns undefined if nobody is
 * signed in or the platform refuses the request. Rejects if the platform fails or can't be reached.
 */
export async function postToPlatform(path: string, question: object, signal: AbortSignal): Promise<unknown> {
  if (!signedIn) return undefined;
  const { address, token } = signedIn;
  const { signal: ownSignal, clear } = idleTimeout(MAX_REQUEST_MS, signal);
  try {
    const reply = await fetch(address + path, {
      method: "POST",
      headers: { "Content-Type": "application/json", Authorization: `Bearer ${token}` },
      body: JSON.stringify(question),
      // Completes the request even if the adviser closes the app.
      keepalive: true,
      signal: ownSignal,
    });
    if (reply.status >= 500) throw new Error(`The platform answers ${reply.status}.`);
    return reply.ok ? await reply.json() : undefined;
  } finally {
    clear();
  }
}

async function keepConnected({ address, token }: SignIn, signal: AbortSignal): Promise<void> {
  let pause = FIRST_PAUSE_MS;
  for (let isRetry = false; !signal.aborted; isRetry = true) {
    const began = Date.now();
    const isRefused = await receiveEvents(`${address}/push/stream`, token, signal, isRetry);
    if (isRefused) return;
    // After a connection that has lasted for a while, the next pause is short again.
    if (Date.now() - began > MAX_PAUSE_MS) pause = FIRST_PAUSE_MS;
    await waitBeforeRetry(pause, signal);
    pause = Math.min(pause * 2, MAX_PAUSE_MS);
  }
}

/** Resolves when the connection ends. Returns whether the platform has refused the token. */
async function receiveEvents(url: string, token: string, signal: AbortSignal, isRetry: boolean): Promise<boolean> {
  const timeout = idleTimeout(HEARTBEAT_TIMEOUT_MS, signal);
  // When the network is back, the old connection is dead, even if no error has been reported yet.
  const stop = network.onReconnect(timeout.abort);
  try {
    const reply = await fetch(url, {
      headers: { Accept: "text/event-stream", Authorization: `Bearer ${token}` },
      cache: "no-store",
      signal: timeout.signal,
    });
    if (reply.status === 401) return true;
    if (reply.ok && reply.body) {
      queueMicrotask(() => deviceEvents.emit("PlatformConnected", isRetry));
      for await (const event of readServerEvents(reply.body, timeout.restart)) emitEvent(event);
    }
  } catch {
    // The platform can't be reached, or the connection was cut off. The caller tries again.
  } finally {
    stop();
    timeout.clear();
  }
  return false;
}

function emitEvent({ event, data }: ServerEvent): void {
  if (!eventNames.has(event)) return;
  let payload: unknown;
  try {
    payload = JSON.parse(data);
  } catch {
    return;
  }
  // Emitted separately, so that an error in a handler doesn't end the connection.
  queueMicrotask(() => deviceEvents.emit(event, payload));
}

/** Resolves after this time, or earlier if the adviser returns to the app, the network is back or the signal is aborted. */
function waitBeforeRetry(milliseconds: number, signal: AbortSignal): Promise<void> {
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

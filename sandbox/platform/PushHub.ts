import type { ServerResponse } from "node:http";

export type PushEvent = "DidReceiveMessage" | "DidOpenMessage" | "DidOtherDeviceLogin" | "ConversationRefresh" | "forceOffline";

const ALIVE_EVERY_MS = 15_000;
/** A phone that is just coming back still gets what was sent while nobody listened. */
const KEEP_MS = 10_000;

/** Everybody who listens, each tied to a token. */
export class PushHub {
  #listeners = new Map<ServerResponse, string>();
  #waiting: { text: string; until: number }[] = [];
  #closedUntil = 0;

  /** For a while nobody can listen, as in a tunnel. */
  get isClosed(): boolean {
    return Date.now() < this.#closedUntil;
  }

  close(seconds: number): void {
    this.#closedUntil = Date.now() + seconds * 1000;
    this.disconnectAll();
  }

  connect(token: string, response: ServerResponse): void {
    this.#listeners.set(response, token);
    const alive = setInterval(() => response.write(": alive\n\n"), ALIVE_EVERY_MS);
    response.on("close", () => {
      clearInterval(alive);
      this.#listeners.delete(response);
    });
    response.write(": connected\n\n");
    for (const { text, until } of this.#waiting) if (until > Date.now()) response.write(text);
    this.#waiting = [];
  }

  /** Answers how many have received it at once. */
  sendAll(event: PushEvent, message: unknown): number {
    const text = eventText(event, message);
    for (const response of this.#listeners.keys()) response.write(text);
    if (this.#listeners.size === 0) this.#waiting.push({ text, until: Date.now() + KEEP_MS });
    return this.#listeners.size;
  }

  send(token: string, event: PushEvent, message: unknown): void {
    for (const response of this.#listenersOf(token)) response.write(eventText(event, message));
  }

  disconnect(token: string): void {
    for (const response of this.#listenersOf(token)) response.end();
  }

  disconnectAll(): void {
    for (const response of this.#listeners.keys()) response.end();
  }

  #listenersOf(token: string): ServerResponse[] {
    return [...this.#listeners].filter(([, own]) => own === token).map(([response]) => response);
  }
}

function eventText(event: PushEvent, message: unknown): string {
  return `event: ${event}\ndata: ${JSON.stringify(message ?? {})}\n\n`;
}

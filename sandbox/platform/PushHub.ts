import type { ServerResponse } from "node:http";

export type PushEvent = "DidReceiveMessage" | "DidOpenMessage" | "DidOtherDeviceLogin" | "ConversationRefresh" | "forceOffline";

const HEARTBEAT_MS = 15_000;
/** The time for which messages are kept if no phone is connected. A phone that is just reconnecting still receives them. */
const MESSAGE_LIFETIME_MS = 10_000;

/** The open push streams, each with the token of its phone. */
export class PushHub {
  #listeners = new Map<ServerResponse, string>();
  #waiting: { text: string; until: number }[] = [];
  #closedUntil = 0;

  /** Whether the stream refuses connections, to imitate a phone without a network. */
  get isClosed(): boolean {
    return Date.now() < this.#closedUntil;
  }

  close(seconds: number): void {
    this.#closedUntil = Date.now() + seconds * 1000;
    this.disconnectAll();
  }

  connect(token: string, response: ServerResponse): void {
    this.#listeners.set(response, token);
    const alive = setInterval(() => response.write(": alive\n\n"), HEARTBEAT_MS);
    response.on("close", () => {
      clearInterval(alive);
      this.#listeners.delete(response);
    });
    response.write(": connected\n\n");
    for (const { text, until } of this.#waiting) if (until > Date.now()) response.write(text);
    this.#waiting = [];
  }

  /** Sends a message to all connected phones, and returns their number. If there are none, the message is kept for a short time. */
  sendAll(event: PushEvent, message: unknown): number {
    const text = eventText(event, message);
    for (const response of this.#listeners.keys()) response.write(text);
    if (this.#listeners.size === 0) this.#waiting.push({ text, until: Date.now() + MESSAGE_LIFETIME_MS });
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

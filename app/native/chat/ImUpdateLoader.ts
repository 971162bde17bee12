import { MAX_PAUSE_MS } from "../platform/platformStream";

const FIRST_PAUSE_MS = 2000;

/** Loads changes with one request at a time. Failed requests are repeated after a pause. */
export class ImUpdateLoader<Answer> {
  readonly #send: (signal: AbortSignal) => Promise<Answer>;
  readonly #onReply: (answer: Answer) => void;
  #currentRequest: AbortController | undefined;
  #needsReload = false;
  #pause = FIRST_PAUSE_MS;
  #retry: ReturnType<typeof setTimeout> | undefined;

  constructor(send: (signal: AbortSignal) => Promise<Answer>, onReply: (answer: Answer) => void) {
    this.#send = send;
    this.#onReply = onReply;
  }

  /** Loads the changes now or, if a request is under way, once more after it. */
  load(): void {
    if (this.#currentRequest) this.#needsReload = true;
    else void this.#load();
  }

  /** Replaces the current request, for example because its parameters have changed. */
  restart(): void {
    this.stop();
    void this.#load();
  }

  stop(): void {
    this.#currentRequest?.abort();
    this.#currentRequest = undefined;
    this.#needsReload = false;
    clearTimeout(this.#retry);
  }

  async #load(): Promise<void> {
    clearTimeout(this.#retry);
    this.#needsReload = false;
    const own = new AbortController();
    this.#currentRequest = own;
    const reply = await this.#send(own.signal).then(
      (answer) => ({ answer }),
      () => undefined,
    );
    if (this.#currentRequest !== own) return;
    this.#currentRequest = undefined;
    if (!reply) return this.#loadLater();
    this.#pause = FIRST_PAUSE_MS;
    this.#onReply(reply.answer);
    if (this.#needsReload) this.load();
  }

  #loadLater(): void {
    this.#retry = setTimeout(() => void this.#load(), this.#pause);
    this.#pause = Math.min(this.#pause * 2, MAX_PAUSE_MS);
  }
}

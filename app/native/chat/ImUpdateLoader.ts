import { MAX_PAUSE_MS } from "../platform/platformStream";

const FIRST_PAUSE_MS = 2000;

/** Asks what is new: one question at a time, and once more when there was news meanwhile. What fails is asked again. */
export class ImUpdateLoader<Answer> {
  readonly #send: (signal: AbortSignal) => Promise<Answer>;
  readonly #take: (answer: Answer) => void;
  #onItsWay: AbortController | undefined;
  #hasNews = false;
  #pause = FIRST_PAUSE_MS;
  #retry: ReturnType<typeof setTimeout> | undefined;

  constructor(send: (signal: AbortSignal) => Promise<Answer>, take: (answer: Answer) => void) {
    this.#send = send;
    this.#take = take;
  }

  /** There is news. */
  ask(): void {
    if (this.#onItsWay) this.#hasNews = true;
    else void this.#ask();
  }

  /** The question itself has changed: the answer to the one on its way counts no longer. */
  restart(): void {
    this.stop();
    void this.#ask();
  }

  stop(): void {
    this.#onItsWay?.abort();
    this.#onItsWay = undefined;
    this.#hasNews = false;
    clearTimeout(this.#retry);
  }

  async #ask(): Promise<void> {
    clearTimeout(this.#retry);
    this.#hasNews = false;
    const own = new AbortController();
    this.#onItsWay = own;
    const reply = await this.#send(own.signal).then(
      (answer) => ({ answer }),
      () => undefined,
    );
    if (this.#onItsWay !== own) return;
    this.#onItsWay = undefined;
    if (!reply) return this.#askLater();
    this.#pause = FIRST_PAUSE_MS;
    this.#take(reply.answer);
    if (this.#hasNews) this.ask();
  }

  #askLater(): void {
    this.#retry = setTimeout(() => void this.#ask(), this.#pause);
    this.#pause = Math.min(this.#pause * 2, MAX_PAUSE_MS);
  }
}

const WRONG_TRIES = 5;

/** Codes that prove something for some minutes: SMS codes, answers to picture captchas, passed checks. */
export class Codes {
  #codes = new Map<string, { code: string; until: number; tries: number }>();
  readonly #lifeMs: number;

  constructor(minutes: number) {
    this.#lifeMs = minutes * 60_000;
  }

  issue(key: string, code: string): void {
    this.#codes.set(key, { code, until: Date.now() + this.#lifeMs, tries: 0 });
  }

  /** The code stays good for another check. Wrong ones spend it in the end. */
  matches(key: string, typed: unknown): boolean {
    const issued = this.#codes.get(key);
    if (!issued || issued.until < Date.now()) return false;
    const isRight = issued.code === String(typed).trim();
    if (!isRight && ++issued.tries >= WRONG_TRIES) this.#codes.delete(key);
    return isRight;
  }

  /** For one use, whether it was right or not. */
  redeem(key: string, typed: unknown): boolean {
    const isRight = this.matches(key, typed);
    this.#codes.delete(key);
    return isRight;
  }

  forget(key: string): void {
    this.#codes.delete(key);
  }
}

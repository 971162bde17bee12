const MAX_WRONG_TRIES = 5;

/** Codes that expire after some minutes: SMS codes, solutions of picture captchas, passed checks. */
export class Codes {
  #codes = new Map<string, { code: string; until: number; tries: number }>();
  readonly #lifeMs: number;

  constructor(minutes: number) {
    this.#lifeMs = minutes * 60_000;
  }

  issue(key: string, code: string): void {
    this.#codes.set(key, { code, until: Date.now() + this.#lifeMs, tries: 0 });
  }

  /** Returns whether the code is right, and leaves it valid. After too many wrong attempts, the code is removed. */
  matches(key: string, typed: unknown): boolean {
    const issued = this.#codes.get(key);
    if (!issued || issued.until < Date.now()) return false;
    const isRight = issued.code === String(typed).trim();
    if (!isRight && ++issued.tries >= MAX_WRONG_TRIES) this.#codes.delete(key);
    return isRight;
  }

  /** Returns whether the code is right, and removes it in any case. */
  redeem(key: string, typed: unknown): boolean {
    const isRight = this.matches(key, typed);
    this.#codes.delete(key);
    return isRight;
  }

  delete(key: string): void {
    this.#codes.delete(key);
  }
}

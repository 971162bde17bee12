import { asWebAddress } from "@/common/asWebAddress";

/** Nobody reads a page in so little time. */
const PASSING_MS = 1000;

/** The way that somebody has taken through a page's links. Browsers don't tell the history of a foreign frame, so the page reports it. */
export class PageHistory {
  readonly #visited: string[] = [];
  #reportedAt = -Infinity;
  /** Whether the way back was taken, and the page hasn't been touched since. */
  #isLeaving = false;

  get canGoBack(): boolean {
    return this.#visited.length > 1;
  }

  /**
   * The page has moved to an address, which may be the one before, or takes the place of where it was. So does one to which
   * the page has gone on at once, without a touch: the way back would end there each time. A page that goes on although
   * somebody is leaving loses its way back, so that the next step closes it.
   */
  arrive(reported: unknown, replaces = false, isTouched = true): void {
    const address = asWebAddress(reported);
    const wasPassing = !isTouched && performance.now() - this.#reportedAt < PASSING_MS;
    this.#reportedAt = performance.now();
    this.#isLeaving &&= !isTouched;
    if (!address || address === this.#visited.at(-1)) return;
    if (replaces) this.#visited.splice(-1, 1, address);
    else if (address === this.#visited.at(-2)) this.#visited.pop();
    else if (this.#isLeaving) this.#visited.splice(0, Infinity, address);
    else if (wasPassing) this.#visited.splice(-1, 1, address);
    else this.#visited.push(address);
  }

  /** Answers where that leads. */
  goBack(): string | undefined {
    if (!this.canGoBack) return undefined;
    this.#isLeaving = true;
    this.#visited.pop();
    return this.#visited.at(-1);
  }
}

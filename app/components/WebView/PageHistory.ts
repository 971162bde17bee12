import { asWebAddress } from "@/common/asWebAddress";

/** A page that moves on within this time without a touch is a redirect. */
const REDIRECT_MS = 1000;

/** The history of a frame. Browsers don't reveal where a foreign page has moved to, so the page reports its addresses. */
export class PageHistory {
  readonly #visited: string[] = [];
  #reportedAt = -Infinity;
  /** True after a step back, until the page is touched. */
  #isGoingBack = false;

  get canGoBack(): boolean {
    return this.#visited.length > 1;
  }

  /**
   * Records an address that the page has moved to. After a redirect, this address replaces the previous one, which
   * would only redirect again. If the page redirects after a step back, all earlier addresses are removed, so that the
   * next step back closes the page.
   */
  record(reported: unknown, replaces = false, isTouched = true): void {
    const address = asWebAddress(reported);
    const wasRedirect = !isTouched && performance.now() - this.#reportedAt < REDIRECT_MS;
    this.#reportedAt = performance.now();
    this.#isGoingBack &&= !isTouched;
    if (!address || address === this.#visited.at(-1)) return;
    if (replaces) this.#visited.splice(-1, 1, address);
    else if (address === this.#visited.at(-2)) this.#visited.pop();
    else if (this.#isGoingBack) this.#visited.splice(0, Infinity, address);
    else if (wasRedirect) this.#visited.splice(-1, 1, address);
    else this.#visited.push(address);
  }

  /** Returns the address to open, or undefined if there is none to go back to. */
  goBack(): string | undefined {
    if (!this.canGoBack) return undefined;
    this.#isGoingBack = true;
    this.#visited.pop();
    return this.#visited.at(-1);
  }
}

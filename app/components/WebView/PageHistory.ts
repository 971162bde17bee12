import { webAddress } from "@/common/webAddress";

/** The way that somebody has taken through a page's links. Browsers don't tell the history of a foreign frame, so the page reports it. */
export class PageHistory {
  readonly #visited: string[] = [];

  get canGoBack(): boolean {
    return this.#visited.length > 1;
  }

  /** The page has moved to an address, which may be the one before, or takes the place of where it was. */
  arrive(reported: unknown, replaces = false): void {
    const address = webAddress(reported);
    if (!address || address === this.#visited.at(-1)) return;
    if (replaces) this.#visited.splice(-1, 1, address);
    else if (address === this.#visited.at(-2)) this.#visited.pop();
    else this.#visited.push(address);
  }

  /** Answers where that leads. */
  goBack(): string | undefined {
    if (!this.canGoBack) return undefined;
    this.#visited.pop();
    return this.#visited.at(-1);
  }
}

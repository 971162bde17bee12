/** Drops the replies to all requests but the newest. */
export class LatestRequest {
  /** The number of the newest request. */
  #newest = 0;

  /** Sends a request. Returns undefined if another one has replaced it meanwhile. */
  async run<Reply>(send: () => Promise<Reply>): Promise<Reply | undefined> {
    this.#newest += 1;
    const request = this.#newest;
    const reply = await send();
    return request === this.#newest ? reply : undefined;
  }

  /** Drops the replies to all requests, including the newest. */
  cancel(): void {
    this.#newest += 1;
  }
}

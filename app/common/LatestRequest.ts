/**
 * Drops the replies to all requests but the newest. Remembers the newest request's parameters, so that further pages are
 * loaded with the same ones.
 */
export class LatestRequest<Params> {
  #latest: { params: Params } | undefined;

  /** Sends a new request. Returns undefined if another one has replaced it meanwhile. */
  run<Reply>(params: Params, send: (params: Params) => Promise<Reply>): Promise<Reply | undefined> {
    this.#latest = { params };
    return this.repeat(send);
  }

  /** Sends the newest request again, for its next page. */
  async repeat<Reply>(send: (params: Params) => Promise<Reply>): Promise<Reply | undefined> {
    const request = this.#latest;
    if (!request) return undefined;
    const reply = await send(request.params);
    return request === this.#latest ? reply : undefined;
  }

  /** Drops the replies to all requests, including the newest. */
  cancel(): void {
    this.#latest = undefined;
  }
}

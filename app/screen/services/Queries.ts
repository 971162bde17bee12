import type { AnyReply } from "@/net/normalizeReply";
import type { Query } from "@/net/Query";
import type { Lifetime } from "../Lifetime";
import type { ScreenState } from "../ScreenOptions";

interface Host {
  forceUpdate(): void;
  showErrorToast(msg?: string): void;
  withLoadingView<Result>(work: () => Promise<Result>): Promise<Result>;
}

/** The queries of a screen. The screen is redrawn whenever one of them changes. */
export class Queries {
  readonly #host: Host;
  readonly #lifetime: Lifetime;
  readonly #required: Query<AnyReply>[] = [];
  readonly #observed = new Set<Query<AnyReply>>();
  readonly #silent = new Set<Query<AnyReply>>();
  /** The queries to load when the screen has mounted. Undefined after that. */
  #waiting: Query<AnyReply>[] | undefined = [];
  #endLoading?: () => void;

  constructor(host: Host, lifetime: Lifetime) {
    this.#host = host;
    this.#lifetime = lifetime;
  }

  require(query: Query<AnyReply>): void {
    this.#required.push(query);
    this.observe(query);
  }

  /** Observes a query without ever showing its error. */
  observeSilently(query: Query<AnyReply>): void {
    this.#silent.add(query);
    this.observe(query);
  }

  /** Loads a query and keeps it current. A second call only loads the data again if they may be outdated. */
  observe(query: Query<AnyReply>): void {
    if (this.#waiting) this.#waiting.push(query);
    else this.#load(query);
  }

  start(): void {
    const waiting = this.#waiting ?? [];
    this.#waiting = undefined;
    for (const query of waiting) this.#load(query);
  }

  /** The error to show in place of the body, if required data are missing. */
  get failure(): ScreenState["failure"] {
    for (const query of this.#required) {
      const { data, error, isPending } = query.getState();
      if (data !== undefined || isPending) continue;
      return error ? { msg: error.msg, retry: this.#loadMissing } : { msg: "内容已失效" };
    }
    return undefined;
  }

  readonly #loadMissing = (): Promise<unknown> => Promise.all(this.#required.map((query) => query.loadIfNeeded()));

  #load(query: Query<AnyReply>): void {
    if (!this.#observed.has(query)) this.#lifetime.onUnmount(query.subscribe(() => this.#update()));
    this.#observed.add(query);
    this.#showLoading();
    if (!this.#required.includes(query) && !this.#silent.has(query)) void this.#showError(query);
  }

  /** Loads the query if needed, and shows the error if that fails. Automatic reloads don't use this method, so they fail silently. */
  async #showError(query: Query<AnyReply>): Promise<void> {
    const { error } = await query.loadIfNeeded();
    if (error) this.#host.showErrorToast(error.msg);
  }

  #update(): void {
    this.#showLoading();
    this.#host.forceUpdate();
  }

  #showLoading(): void {
    const isLoading = this.#required.some((query) => query.getState().isPending);
    if (!isLoading) {
      this.#endLoading?.();
      this.#endLoading = undefined;
    } else if (!this.#endLoading) {
      void this.#host.withLoadingView(() => new Promise<void>((end) => (this.#endLoading = end)));
    }
  }
}

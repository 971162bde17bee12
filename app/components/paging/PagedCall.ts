import { LatestRequest } from "@/common/LatestRequest";
import { createSignal, type Unsubscribe } from "@/native/createSignal";
import { keepCurrent, type LiveData, updateRetryTimer } from "@/net/liveData";
import { normalizeReply, type AnyReply, isReplyLost } from "@/net/normalizeReply";
import { collectSources, type SourceCalls } from "@/net/sourceCalls";
import { fetchPage, type ListCall, type ListReply } from "./ListCall";
import { hasRepeatedRow, isSamePage } from "./repeatedRows";

export interface ListQuery {
  api: ListCall;
  param: object;
}

/** The state of a paged list. `content` is merged from its pages. */
export interface Paged<Content> {
  content: Content;
  /** The last page that was merged. */
  page: number;
  hasMore: boolean;
  /** "revalidating" is an automatic reload, which shows no loading view. */
  activity: "idle" | "refreshing" | "revalidating" | "loadingMore";
  /** True if the content belongs to an earlier query, because the current one hasn't succeeded yet. */
  isOutdated: boolean;
  /** The message of the last request if it failed. `id` distinguishes two equal messages. */
  error?: { id: number; text: string };
}

/** The part of a paged call that differs between the kinds of lists. */
export interface PagedCallSource<Reply, Content> {
  /**
   * Returns the current query, or undefined if nothing should be requested. The query must be a new object each time
   * and must not change later.
   */
  currentQuery(): ListQuery | undefined;
  send(query: ListQuery, page: number): Promise<Reply>;
  /** Adds a page to the content. Returns undefined if the reply has no page. The same page is then requested again next time. */
  merge(reply: Reply, page: number, content: Content): MergedPage<Content> | undefined;
  /** Called with the new content once all requested pages have loaded. */
  onLoad?(content: Content): void;
  /** Returns the message to show for a reply without a page, or undefined to show none. */
  errorMessageOf(reply: Reply): string | undefined;
  /** Replaces the old content if a new query fails. If missing, the old content stays. */
  emptyContent?: Content;
}

interface MergedPage<Content> extends Pick<Paged<Content>, "content" | "hasMore"> {
  /** The page's own rows as the server has sent them. The content may contain fewer, more or other rows. */
  received: readonly unknown[];
}

export const isSame = (one: ListQuery | undefined, other: ListQuery | undefined) =>
  one?.api === other?.api && JSON.stringify(one?.param) === JSON.stringify(other?.param);

/**
 * Loads the pages of a server call. A new query (another call or other parameters) cancels the running one, and further
 * pages repeat the query of the first. All pages reload after a save that changes them, and after a lost reply as soon as
 * the network is back.
 */
export class PagedCall<Reply extends object | null, Content> implements LiveData {
  readonly sources: SourceCalls = new Set();
  readonly #source: PagedCallSource<Reply, Content>;
  readonly #latest = new LatestRequest();
  readonly #changed = createSignal();
  #state: Paged<Content>;
  /** The rows of each page as the server has sent them. */
  #received: (readonly unknown[])[] = [];
  #query: ListQuery | undefined;
  #refresh: Promise<void> = Promise.resolve();
  #errorCount = 0;
  #first = 0;
  /** True if the rows may have changed since they were loaded. */
  #isStale = false;
  #isReplyLost = false;
  /** True if the running request is an automatic one, whose error doesn't show. */
  #isSilent = false;
  #stopWatching = () => {};

  constructor(source: PagedCallSource<Reply, Content>, content: Content) {
    this.#source = source;
    this.#state = { content, page: 0, hasMore: false, activity: "idle", isOutdated: true };
  }

  getState = (): Paged<Content> => this.#state;

  subscribe = (listener: () => void): Unsubscribe => {
    if (this.#changed.size === 0) this.#stopWatching = keepCurrent(this);
    const unsubscribe = this.#changed.subscribe(listener);
    return () => {
      unsubscribe();
      if (this.#changed.size === 0) this.#stopWatching();
    };
  };

  /** Sends the request for a page. The list reloads after saves that change the data of this call. */
  send(api: ListCall, query: object): Promise<ListReply> {
    return collectSources(this.sources, () => fetchPage(api, query));
  }

  /** Loads the list again from this page. If the same query is already being refreshed, returns the running refresh. */
  refresh(page: number): Promise<void> {
    this.#isSilent = false;
    return this.#restart(page);
  }

  #restart(page: number, activity: "refreshing" | "revalidating" = "refreshing"): Promise<void> {
    this.#first = page;
    const query = this.#source.currentQuery();
    const isRepeated = isSame(query, this.#query);
    if (isRepeated && this.#state.activity === "refreshing") return this.#refresh;
    this.stop();
    // If the request fails, the old rows stay. `hasMore` is false, so that no page of the new query is appended to them.
    if (!isRepeated) this.#change({ hasMore: false, isOutdated: true, error: undefined });
    this.#query = query;
    this.#refresh = query ? this.#request(activity, query, [page]) : Promise.resolve();
    return this.#refresh;
  }

  /** Reloads the pages from `first` to the last one loaded. The old rows stay until all pages have loaded, or if one of them fails. */
  revalidate(first: number): Promise<void> {
    const { activity, isOutdated, page } = this.#state;
    // A running refresh starts again, because its reply may be outdated. The adviser is waiting for it, so an error is shown.
    if (activity === "refreshing") this.stop();
    else this.#isSilent = true;
    if (activity === "refreshing") return this.#restart(first);
    if (isOutdated || !this.#query) return this.#restart(first, "revalidating");
    const pages = Array.from({ length: page - first + 1 }, (_, index) => first + index);
    this.#refresh = this.#request("revalidating", this.#query, pages);
    return this.#refresh;
  }

  reload(): void {
    this.#isStale = true;
    // Without a query, nothing has been loaded that could be outdated.
    if (this.#query) void this.revalidate(this.#first);
  }

  isReplyLost(): boolean {
    return this.#isReplyLost;
  }

  isLoading(): boolean {
    return this.#state.activity !== "idle";
  }

  /** Loads the next page. Does nothing during a refresh, because that replaces the rows. */
  async loadMore(): Promise<void> {
    // If the rows are outdated, the next page could repeat or skip some.
    if (this.#isStale && this.#state.activity === "idle") this.reload();
    if (this.#state.activity === "revalidating") {
      this.#isSilent = false;
      await this.#refresh;
    }
    const { activity, hasMore, page } = this.#state;
    if (activity !== "idle" || !hasMore || !this.#query || this.#isStale) return;
    this.#isSilent = false;
    await this.#request("loadingMore", this.#query, [page + 1]);
  }

  /** Replaces the content without a request. */
  replace(content: Content): void {
    this.#change({ content });
  }

  /** Shows the content without the rows that have just been deleted on the server. */
  replaceAfterDeletion(content: Content, isEmpty: boolean): void {
    const { hasMore, activity } = this.#state;
    this.#change({ content });
    // Reloads, because the rows of later pages have moved up, and a running request may still return the deleted ones. But if
    // `#isStale` is set, the running request is already the reload after the deletion.
    if (activity === "idle" ? hasMore : !this.#isStale) this.reload();
    if (!isEmpty || !hasMore) return;
    // The adviser now waits for the further rows, so their loading and its error are shown.
    this.#isSilent = false;
    this.#change({ activity: "refreshing" });
  }

  /** Ignores the reply to the running request. */
  stop(): void {
    this.#latest.cancel();
    this.#change({ activity: "idle" });
  }

  async #request(activity: Paged<Content>["activity"], query: ListQuery, pages: number[]): Promise<void> {
    this.#change({ activity });
    const replies = await this.#latest.run(() => Promise.all(pages.map((page) => this.#source.send(query, page))));
    if (replies) this.#handleReplies(replies, pages);
  }

  /** Merges the pages. If one of them is missing, none is used. */
  #handleReplies(replies: Reply[], pages: number[]): void {
    const isFurther = this.#state.activity === "loadingMore";
    const received = isFurther ? [...this.#received] : [];
    let merged = { content: this.#state.content, hasMore: false };
    for (const [index, reply] of replies.entries()) {
      let next: MergedPage<Content> | undefined;
      try {
        next = this.#source.merge(reply, pages[index]!, merged.content);
      } finally {
        if (!next) this.#handleFailure(reply);
      }
      if (!next) return;
      const { content, hasMore } = next;
      merged = isSamePage(next.received, received.at(-1)) ? { ...merged, hasMore: false } : { content, hasMore };
      received.push(next.received);
    }
    // New rows have moved the others down, so the pages before are outdated.
    if (isFurther && hasRepeatedRow(received.at(-1)!, this.#received.flat())) queueMicrotask(() => this.reload());
    this.#received = received;
    this.#isStale = false;
    this.#isReplyLost = false;
    this.#source.onLoad?.(merged.content);
    this.#change({ ...merged, page: pages.at(-1), activity: "idle", isOutdated: false, error: undefined });
    updateRetryTimer(true);
  }

  #handleFailure(reply: Reply): void {
    const { content, isOutdated, activity } = this.#state;
    if (activity !== "loadingMore" && reply) {
      this.#isReplyLost = isReplyLost(normalizeReply(reply as AnyReply));
      updateRetryTimer(!this.#isReplyLost);
    }
    const text = this.#source.errorMessageOf(reply);
    const error = text === undefined ? undefined : { id: ++this.#errorCount, text };
    const shown = this.#isSilent ? this.#state.error : error;
    this.#change({ content: (isOutdated && this.#source.emptyContent) || content, activity: "idle", error: shown });
  }

  #change(change: Partial<Paged<Content>>): void {
    this.#state = { ...this.#state, ...change };
    this.#changed.emit();
  }
}

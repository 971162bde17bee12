import { LatestRequest } from "@/common/LatestRequest";
import { keepCurrent, type LiveData, updateRetryTimer } from "@/net/liveData";
import { normalizeReply, type AnyReply, isUnanswered } from "@/net/normalizeReply";
import { collectSources, type SourceCalls } from "@/net/sourceCalls";
import { callServer, type ListCall, type ListReply } from "./ListCall";

export interface ListQuery {
  api: ListCall;
  param: object;
}

/** Where a paged list stands. `content` is what its pages have been merged into. */
export interface Paged<Content> {
  content: Content;
  /** The last page that was merged. */
  page: number;
  hasMore: boolean;
  /** "renewing" replaces what shows without a word. */
  activity: "idle" | "refreshing" | "renewing" | "loadingMore";
  /** The content belongs to an earlier question: the newest one has no answer yet. */
  isOutdated: boolean;
  /** Why the last request brought no page. The number tells two equal texts apart. */
  refusal?: { id: number; text: string };
}

/** What makes one kind of list differ from another. */
export interface PagedCallSource<Reply, Content> {
  /** As it stands now, in a record that nobody changes later; without one nothing is asked. */
  currentQuery(): ListQuery | undefined;
  send(question: ListQuery, page: number): Promise<Reply>;
  /** Answers nothing when the reply brings no page: the same page is asked for next time. */
  merge(reply: Reply, page: number, content: Content): Merged<Content> | undefined;
  /** Called with the new content once all requested pages have loaded. */
  onLoad?(content: Content): void;
  /** The words of a reply that brings no page; nothing when none was wanted. */
  errorMessageOf(reply: Reply): string | undefined;
  /** Takes the place of another question's content when the new one is refused. Without it that content stays. */
  emptyContent?: Content;
}

type Merged<Content> = Pick<Paged<Content>, "content" | "hasMore">;

export const isSame = (one: ListQuery | undefined, other: ListQuery | undefined) =>
  one?.api === other?.api && JSON.stringify(one?.param) === JSON.stringify(other?.param);

/**
 * A server call, page by page. The newest question wins: another call or other parameters supersede what is
 * under way, whose reply is dropped, and further pages repeat the question of the first. All pages reload after a save
 * that changes them, and after a lost reply as soon as the network is back.
 */
export class PagedCall<Reply extends object | null, Content> implements LiveData {
  readonly sources: SourceCalls = new Set();
  readonly #source: PagedCallSource<Reply, Content>;
  readonly #latest = new LatestRequest<ListQuery>();
  readonly #listeners = new Set<() => void>();
  #state: Paged<Content>;
  #asked: ListQuery | undefined;
  #refresh: Promise<void> = Promise.resolve();
  #refusals = 0;
  #first = 0;
  /** True if the rows may have changed since they were loaded. */
  #isStale = false;
  #needsRetry = false;
  /** True if the running request is an automatic one, whose error doesn't show. */
  #isSilent = false;
  #stopWatching = () => {};

  constructor(source: PagedCallSource<Reply, Content>, content: Content) {
    this.#source = source;
    this.#state = { content, page: 0, hasMore: false, activity: "idle", isOutdated: true };
  }

  getState = (): Paged<Content> => this.#state;

  subscribe = (listener: () => void): (() => void) => {
    if (this.#listeners.size === 0) this.#stopWatching = keepCurrent(this);
    this.#listeners.add(listener);
    return () => {
      this.#listeners.delete(listener);
      if (this.#listeners.size === 0) this.#stopWatching();
    };
  };

  /** Sends the request for a page. The list reloads after saves that change the data of this call. */
  send(api: ListCall, query: object): Promise<ListReply> {
    return collectSources(this.sources, () => callServer(api, query));
  }

  /** Starts again from this page. While the same question is being asked, its answer is waited for instead. */
  refresh(page: number): Promise<void> {
    this.#isSilent = false;
    return this.#restart(page);
  }

  #restart(page: number, activity: "refreshing" | "renewing" = "refreshing"): Promise<void> {
    this.#first = page;
    const question = this.#source.currentQuery();
    const isRepeated = isSame(question, this.#asked);
    if (isRepeated && this.#state.activity === "refreshing") return this.#refresh;
    this.stop();
    // Should the reply fail, the rows stay, and no page of another question may follow them.
    if (!isRepeated) this.#change({ hasMore: false, isOutdated: true, refusal: undefined });
    this.#asked = question;
    this.#refresh = question ? this.#ask(activity, question, [page]) : Promise.resolve();
    return this.#refresh;
  }

  /** Reloads the pages from `first` to the last one loaded. The old rows stay until all pages have come, and also if one fails. */
  renew(first: number): Promise<void> {
    const { activity, isOutdated, page } = this.#state;
    // The reply to a running refresh may be outdated. The adviser waits for it, so the error of the new request shows.
    if (activity === "refreshing") this.stop();
    else this.#isSilent = true;
    if (activity === "refreshing") return this.#restart(first);
    if (isOutdated || !this.#asked) return this.#restart(first, "renewing");
    const pages = Array.from({ length: page - first + 1 }, (_, index) => first + index);
    this.#refresh = this.#ask("renewing", this.#asked, pages);
    return this.#refresh;
  }

  reload(): void {
    this.#isStale = true;
    // Nothing has been loaded so far.
    if (this.#asked) void this.renew(this.#first);
  }

  needsRetry(): boolean {
    return this.#needsRetry && this.#state.activity === "idle";
  }

  /** Does nothing while anything is under way: a refresh replaces the rows that a further page would follow. */
  async loadMore(): Promise<void> {
    // After outdated rows, the next page could repeat or skip some.
    if (this.#isStale && this.#state.activity === "idle") this.reload();
    if (this.#state.activity === "renewing") {
      this.#isSilent = false;
      await this.#refresh;
    }
    const { activity, hasMore, page } = this.#state;
    if (activity !== "idle" || !hasMore || !this.#asked || this.#isStale) return;
    this.#isSilent = false;
    await this.#ask("loadingMore", this.#asked, [page + 1]);
  }

  /** Shows something else without asking the server. */
  replace(content: Content): void {
    this.#change({ content });
  }

  /** Drops the replies that are still to come. */
  stop(): void {
    this.#latest.cancel();
    this.#change({ activity: "idle" });
  }

  async #ask(activity: Paged<Content>["activity"], question: ListQuery, pages: number[]): Promise<void> {
    this.#change({ activity });
    const replies = await this.#latest.run(question, () => Promise.all(pages.map((page) => this.#source.send(question, page))));
    if (replies) this.#take(replies, pages);
  }

  /** If one of the replies brings no page, the others don't count. */
  #take(replies: Reply[], pages: number[]): void {
    let merged: Merged<Content> = { content: this.#state.content, hasMore: false };
    for (const [index, reply] of replies.entries()) {
      let next;
      try {
        next = this.#source.merge(reply, pages[index]!, merged.content);
      } finally {
        if (!next) this.#refuse(reply);
      }
      if (!next) return;
      merged = next;
    }
    this.#isStale = false;
    this.#needsRetry = false;
    this.#source.onLoad?.(merged.content);
    this.#change({ ...merged, page: pages.at(-1), activity: "idle", isOutdated: false, refusal: undefined });
  }

  #refuse(reply: Reply): void {
    const { content, isOutdated, activity } = this.#state;
    if (activity !== "loadingMore" && reply) {
      this.#needsRetry = isUnanswered(normalizeReply(reply as AnyReply));
      updateRetryTimer(!this.#needsRetry);
    }
    const text = this.#source.errorMessageOf(reply);
    const refusal = text === undefined ? undefined : { id: ++this.#refusals, text };
    const shown = this.#isSilent ? this.#state.refusal : refusal;
    this.#change({ content: (isOutdated && this.#source.emptyContent) || content, activity: "idle", refusal: shown });
  }

  #change(change: Partial<Paged<Content>>): void {
    this.#state = { ...this.#state, ...change };
    for (const listener of this.#listeners) listener();
  }
}

import { Latest } from "@/common/Latest";
import type { ListCall } from "./ListCall";

export interface Question {
  api: ListCall;
  param: object;
}

/** Where a paged list stands. `content` is what its pages have been merged into. */
export interface Paged<Content> {
  content: Content;
  /** The last page that was merged. */
  page: number;
  hasMore: boolean;
  activity: "idle" | "refreshing" | "loadingMore";
  /** Why the last request brought no page. The number tells two equal texts apart. */
  refusal?: { id: number; text: string };
}

/** What makes one kind of list differ from another. */
export interface PageSource<Reply, Content> {
  /** As it stands now, in a record that nobody changes later; without one nothing is asked. */
  question(): Question | undefined;
  send(question: Question, page: number): Promise<Reply>;
  /** Answers nothing when the reply brings no page: the same page is asked for next time. */
  merge(reply: Reply, page: number, content: Content): Pick<Paged<Content>, "content" | "hasMore"> | undefined;
  /** The words of a reply that brings no page; nothing when none was wanted. */
  refusalOf(reply: Reply): string | undefined;
}

export const isSame = (one: Question | undefined, other: Question | undefined) =>
  one?.api === other?.api && JSON.stringify(one?.param) === JSON.stringify(other?.param);

/**
 * A server call, page by page. The newest question wins: another call or other parameters supersede what is
 * under way, whose reply is dropped, and further pages repeat the question of the first.
 */
export class PagedCall<Reply extends object | null, Content> {
  readonly #source: PageSource<Reply, Content>;
  readonly #latest = new Latest<Question>();
  readonly #listeners = new Set<() => void>();
  #state: Paged<Content>;
  #asked: Question | undefined;
  #refresh: Promise<void> = Promise.resolve();
  #refusals = 0;

  constructor(source: PageSource<Reply, Content>, content: Content) {
    this.#source = source;
    this.#state = { content, page: 0, hasMore: false, activity: "idle" };
  }

  getState = (): Paged<Content> => this.#state;

  watch = (listener: () => void): (() => void) => {
    this.#listeners.add(listener);
    return () => void this.#listeners.delete(listener);
  };

  /** Starts again from this page. While the same question is being asked, its answer is waited for instead. */
  refresh(page: number): Promise<void> {
    const question = this.#source.question();
    const isRepeated = isSame(question, this.#asked);
    if (isRepeated && this.#state.activity === "refreshing") return this.#refresh;
    this.stop();
    // Should the reply fail, the rows stay, and no page of another question may follow them.
    if (!isRepeated) this.#change({ hasMore: false });
    this.#asked = question;
    this.#refresh = question ? this.#ask("refreshing", question, page) : Promise.resolve();
    return this.#refresh;
  }

  /** Does nothing while anything is under way: a refresh replaces the rows that a further page would follow. */
  async loadMore(): Promise<void> {
    const { activity, hasMore, page } = this.#state;
    if (activity !== "idle" || !hasMore || !this.#asked) return;
    await this.#ask("loadingMore", this.#asked, page + 1);
  }

  /** Shows something else without asking the server. */
  replace(content: Content): void {
    this.#change({ content });
  }

  /** Drops the replies that are still to come. */
  stop(): void {
    this.#latest.forget();
    this.#change({ activity: "idle" });
  }

  async #ask(activity: "refreshing" | "loadingMore", question: Question, page: number): Promise<void> {
    this.#change({ activity });
    const reply = await this.#latest.ask(question, () => this.#source.send(question, page));
    if (reply === undefined) return;
    let merged;
    try {
      merged = this.#source.merge(reply, page, this.#state.content);
    } finally {
      const text = merged ? undefined : this.#source.refusalOf(reply);
      const refusal = text === undefined ? undefined : { id: ++this.#refusals, text };
      this.#change({ ...merged, refusal, page: merged ? page : this.#state.page, activity: "idle" });
    }
  }

  #change(change: Partial<Paged<Content>>): void {
    this.#state = { ...this.#state, ...change };
    for (const listener of this.#listeners) listener();
  }
}

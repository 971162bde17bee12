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
  /** "renewing" replaces what shows without a word. */
  activity: "idle" | "refreshing" | "renewing" | "loadingMore";
  /** The content belongs to an earlier question: the newest one has no answer yet. */
  isOutdated: boolean;
  /** Why the last request brought no page. The number tells two equal texts apart. */
  refusal?: { id: number; text: string };
}

/** What makes one kind of list differ from another. */
export interface PageSource<Reply, Content> {
  /** As it stands now, in a record that nobody changes later; without one nothing is asked. */
  question(): Question | undefined;
  send(question: Question, page: number): Promise<Reply>;
  /** Answers nothing when the reply brings no page: the same page is asked for next time. */
  merge(reply: Reply, page: number, content: Content): Merged<Content> | undefined;
  /** The words of a reply that brings no page; nothing when none was wanted. */
  refusalOf(reply: Reply): string | undefined;
  /** Takes the place of another question's content when the new one is refused. Without it that content stays. */
  nothing?: Content;
}

type Merged<Content> = Pick<Paged<Content>, "content" | "hasMore">;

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
    this.#state = { content, page: 0, hasMore: false, activity: "idle", isOutdated: true };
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
    if (!isRepeated) this.#change({ hasMore: false, isOutdated: true });
    this.#asked = question;
    this.#refresh = question ? this.#ask("refreshing", question, [page]) : Promise.resolve();
    return this.#refresh;
  }

  /** Brings all pages anew that have come, of which this is the first. The old ones show until the last is there. */
  renew(first: number): Promise<void> {
    const { activity, isOutdated, page } = this.#state;
    // What is under way may tell of an earlier state of things.
    if (activity === "refreshing") this.stop();
    if (isOutdated || activity === "refreshing" || !this.#asked) return this.refresh(first);
    const pages = Array.from({ length: page - first + 1 }, (_, index) => first + index);
    this.#refresh = this.#ask("renewing", this.#asked, pages);
    return this.#refresh;
  }

  /** Does nothing while anything is under way: a refresh replaces the rows that a further page would follow. */
  async loadMore(): Promise<void> {
    // Nobody sees that the rows are being renewed, so that this has to wait for it.
    if (this.#state.activity === "renewing") await this.#refresh;
    const { activity, hasMore, page } = this.#state;
    if (activity !== "idle" || !hasMore || !this.#asked) return;
    await this.#ask("loadingMore", this.#asked, [page + 1]);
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

  async #ask(activity: Paged<Content>["activity"], question: Question, pages: number[]): Promise<void> {
    this.#change({ activity });
    const replies = await this.#latest.ask(question, () => Promise.all(pages.map((page) => this.#source.send(question, page))));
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
    this.#change({ ...merged, page: pages.at(-1), activity: "idle", isOutdated: false, refusal: undefined });
  }

  #refuse(reply: Reply): void {
    const { content, isOutdated } = this.#state;
    const text = this.#source.refusalOf(reply);
    const refusal = text === undefined ? undefined : { id: ++this.#refusals, text };
    this.#change({ content: (isOutdated && this.#source.nothing) || content, activity: "idle", refusal });
  }

  #change(change: Partial<Paged<Content>>): void {
    this.#state = { ...this.#state, ...change };
    for (const listener of this.#listeners) listener();
  }
}

import { global } from "@/common/global";
import type { AnyReply } from "@/net/normalizeReply";
import { pendingSaves } from "@/net/pendingSaves";
import { type DataOf, Query } from "@/net/Query";
import { oneAtATime, skipAfterSuccess } from "./oneAtATime";
import { ScreenMessages } from "./ScreenMessages";
import { Queries } from "./services/Queries";
import { ServerCalls } from "./services/ServerCalls";

/** Loads and saves data of the platform. */
export abstract class ScreenData<Params, State> extends ScreenMessages<Params, State> {
  protected readonly queries = new Queries(this, this.lifetime);
  readonly #serverCalls = new ServerCalls(this, this.lifetime);
  /** The number of calls of `loadCurrentData`. */
  #formRequests = 0;

  override componentDidMount(): void {
    super.componentDidMount();
    this.queries.start();
  }

  // Queries.

  /**
   * Loads data that the body can't be drawn without. If that fails, an error with 点击重试 shows in place of the body. The data
   * stay current, and the screen is redrawn whenever they change, see `Query`.
   */
  requiredQuery<Reply extends AnyReply>(send: () => Promise<Reply>): Query<Reply> {
    const query = new Query(send);
    this.queries.require(query);
    return query;
  }

  /** Loads data that the body can be drawn without. */
  query<Reply extends AnyReply>(send: () => Promise<Reply>): Query<Reply> {
    return this.observe(new Query(send));
  }

  /** Like `query`, but shows no error if the data can't be loaded. */
  silentQuery<Reply extends AnyReply>(send: () => Promise<Reply>): Query<Reply> {
    const query = new Query(send);
    this.queries.observeSilently(query);
    return query;
  }

  /** Loads a query for a part of the screen that opens later. Call it each time that the part opens, so that outdated data are reloaded. */
  observe<Reply extends AnyReply>(query: Query<Reply>): Query<Reply> {
    this.queries.observe(query);
    return query;
  }

  /**
   * Returns the data of a query for a form that is about to open. Outdated data are reloaded first. Returns undefined if
   * that fails, after showing the error, or if the adviser has gone on to another screen.
   */
  async loadCurrentData<Reply extends AnyReply>(query: Query<Reply>): Promise<DataOf<Reply> | undefined> {
    this.#formRequests += 1;
    const request = this.#formRequests;
    // Waits for running saves. The adviser may have closed an earlier form before its save has ended.
    const saves = pendingSaves(query.sources);
    const { data, error } = await this.withLoadingView(() => (saves ? saves.then(query.loadIfNeeded) : query.loadIfNeeded()));
    // If the adviser has pressed several times, only the last press opens a form.
    if (!this.isInFront || request !== this.#formRequests) return undefined;
    if (error) this.showErrorToast(error.msg);
    return error ? undefined : data;
  }

  /** Shows why data couldn't be loaded, unless the adviser has gone on to another screen. */
  showErrorToast(msg?: string): void {
    if (this.isInFront) this.showToast(msg || global.NTB_SERVER_ERROR);
  }

  // Requests.

  /**
   * Sends a server call: `callServer(api.updateEmail, { value })`. Shows the loading view meanwhile, and the
   * server's message after a refusal. If the reply arrives after a newer request of the same call, or after the screen has
   * closed, `success` is false. Within `submitOnce`, a closed screen still gets the result, so that the adviser learns it.
   */
  callServer<Args extends unknown[], Reply extends AnyReply>(call: (...args: Args) => Promise<Reply>, ...args: Args) {
    return this.#serverCalls.request(call, args);
  }

  /** Shows an error in place of the body, with 点击重试 if there is a `retry`. */
  showErrorPage(msg: string | undefined, retry?: () => unknown): void {
    this.setBaseState({ failure: { msg, retry } });
  }

  // Saves and other actions.

  /**
   * Returns a function that runs `save`. Further calls do nothing while `save` runs or after it has returned true for a success.
   * If the screen closes meanwhile, `save` goes on, and its toasts still show. Check `lifetime.isOver` before opening a screen.
   */
  submitOnce<Args extends unknown[]>(save: (...args: Args) => Promise<boolean>): (...args: Args) => Promise<void> {
    return skipAfterSuccess((...args: Args) => this.#withLockedBody(() => save(...args)));
  }

  /** Like `submitOnce`, but the returned function first asks the question, and runs `save` only if the adviser confirms. */
  confirmAndSubmit<Args extends unknown[]>(
    question: string | ((...args: Args) => string),
    save: (...args: Args) => Promise<boolean>,
  ): (...args: Args) => Promise<void> {
    const questionFor = typeof question === "string" ? () => question : question;
    return skipAfterSuccess(
      async (...args: Args) => (await this.confirm(questionFor(...args))) && this.#withLockedBody(() => save(...args)),
    );
  }

  /**
   * Locks the body while the work runs, because changes made meanwhile would be lost. After a success, the body stays
   * locked until the screen closes.
   */
  async #withLockedBody(work: () => Promise<boolean>): Promise<boolean> {
    this.setBaseState({ isSaving: true });
    let isDone = false;
    try {
      isDone = await this.lifetime.runSave(work);
      return isDone;
    } finally {
      this.setBaseState({ isSaving: isDone });
      if (isDone) this.#closeWhenUncovered();
    }
  }

  /**
   * Closes the screen when it is in front again. Another screen may have covered it during the save, such as a chat that
   * a notification has opened.
   */
  #closeWhenUncovered(): void {
    const close = () => (this.missedBackToRoot ? this.backToRoot() : this.back());
    const { navigator } = this.props;
    if (navigator) this.onUnmount(navigator.onEvent(({ id }) => void (id === "didAppear" && close())));
  }

  /** Returns a function that runs `work`, for example a share. Further calls do nothing until `work` has ended. */
  oneAtATime<Args extends unknown[]>(work: (...args: Args) => Promise<unknown>): (...args: Args) => Promise<void> {
    return oneAtATime(work);
  }
}

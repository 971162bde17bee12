import type { Lifetime } from "../Lifetime";
import type { LoadingView } from "../LoadingView/LoadingView";

/** A screen's loading view, which may be asked for before it is drawn. */
export class Loading {
  view: LoadingView | null = null;
  /** Requests from before the first drawing. */
  waitShowLoadingCount = 0;
  readonly #lifetime: Pick<Lifetime, "later">;

  constructor(lifetime: Pick<Lifetime, "later">) {
    this.#lifetime = lifetime;
  }

  /** A time-out runs its course whatever happens meanwhile: then it hides the view and runs the action. */
  show(hide: () => void, timeout?: number, onTimeout?: () => void): void {
    if (!this.view) {
      if (timeout === undefined && !onTimeout) this.waitShowLoadingCount += 1;
      return;
    }
    this.view.show();
    if (!timeout || timeout <= 0) return;
    this.#lifetime.later(timeout, () => {
      hide();
      onTimeout?.();
    });
  }

  /** Ends all requests to show it, however many there were. */
  hide(): void {
    if (this.waitShowLoadingCount > 0) this.waitShowLoadingCount -= 1;
    this.view?.hide();
  }

  /** The view is drawn, or gone. Answers whether somebody waits for it to show. */
  attach(view: LoadingView | null): boolean {
    this.view = view;
    const isAwaited = view !== null && this.waitShowLoadingCount > 0;
    if (isAwaited) this.waitShowLoadingCount = 0;
    return isAwaited;
  }
}

import type { LoadingView } from "@/components/LoadingView/LoadingView";
import type { Lifetime } from "../Lifetime";

interface Host extends Pick<Lifetime, "later"> {
  loadingView: LoadingView | null;
  showLoading(): void;
  hideLoading(): void;
}

/** A screen's loading view, which may be asked for before it is drawn. */
export class Loading {
  /** Requests from before the first drawing. */
  waitShowLoadingCount = 0;
  readonly #host: Host;
  /** Calls off the end that was asked for last. */
  #stay = (): void => {};

  constructor(host: Host) {
    this.#host = host;
  }

  /** A time-out runs its course whatever happens meanwhile: then it hides the view and runs the action. */
  show(timeout?: number, onTimeout?: () => void): void {
    const host = this.#host;
    if (!host.loadingView) {
      if (timeout === undefined && !onTimeout) this.waitShowLoadingCount += 1;
      return;
    }
    this.#stay();
    host.loadingView.show();
    if (!timeout || timeout <= 0) return;
    host.later(timeout, () => {
      host.hideLoading();
      onTimeout?.();
    });
  }

  /**
   * Ends all requests to show it, however many there were. It goes a moment later, so that the next step of the same
   * work can keep it: the view's own delay runs its course even when it is to show again.
   */
  hide(): void {
    if (this.waitShowLoadingCount > 0) this.waitShowLoadingCount -= 1;
    this.#stay();
    this.#stay = this.#host.later(1, () => this.#host.loadingView?.hide(0));
  }

  /** The view is drawn, or gone. */
  attach(view: LoadingView | null): void {
    this.#host.loadingView = view;
    if (!view || this.waitShowLoadingCount === 0) return;
    this.waitShowLoadingCount = 0;
    this.#host.showLoading();
  }
}

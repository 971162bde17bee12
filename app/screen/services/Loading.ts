import type { LoadingView } from "@/components/LoadingView/LoadingView";
import type { Lifetime } from "../Lifetime";

interface Host extends Pick<Lifetime, "later"> {
  loadingView: LoadingView | null;
  showLoading(): void;
  hideLoading(): void;
}

/** Shows and hides a screen's loading view. Can be used before the view has been drawn. */
export class Loading {
  /** The number of `show` calls that wait until the view has been drawn. */
  waitShowLoadingCount = 0;
  readonly #host: Host;
  /** Cancels the last `hide`, which takes effect a moment later. */
  #cancelHide = (): void => {};
  /** The number of `showDuring` calls whose work hasn't ended. */
  #runningCount = 0;

  constructor(host: Host) {
    this.#host = host;
  }

  /** Shows the view. After the timeout, hides it and calls `onTimeout`, even if it has already been hidden. */
  show(timeout?: number, onTimeout?: () => void): void {
    const host = this.#host;
    if (!host.loadingView) {
      if (timeout === undefined && !onTimeout) this.waitShowLoadingCount += 1;
      return;
    }
    this.#cancelHide();
    host.loadingView.show();
    if (!timeout || timeout <= 0) return;
    host.later(timeout, () => {
      host.hideLoading();
      onTimeout?.();
    });
  }

  /**
   * Hides the view, however often `show` was called, but not while a `showDuring` is running. The view disappears a moment
   * later, so that it stays visible if the next step of the same work calls `show`. The delay of `LoadingView.hide` isn't
   * used, because `show` doesn't cancel it.
   */
  hide(): void {
    if (this.#runningCount > 0) return;
    if (this.waitShowLoadingCount > 0) this.waitShowLoadingCount -= 1;
    this.#cancelHide();
    this.#cancelHide = this.#host.later(1, () => this.#host.loadingView?.hide(0));
  }

  /** Shows the view while the work runs. If several works overlap, the view stays until the last one has ended. */
  async showDuring<Result>(work: () => Promise<Result>): Promise<Result> {
    if (this.#runningCount === 0) this.#host.showLoading();
    this.#runningCount += 1;
    try {
      return await work();
    } finally {
      this.#runningCount -= 1;
      if (this.#runningCount === 0) this.#host.hideLoading();
    }
  }

  /** Called with the view when it has been drawn, and with null when it has been removed. */
  attach(view: LoadingView | null): void {
    this.#host.loadingView = view;
    if (!view || this.waitShowLoadingCount === 0) return;
    this.waitShowLoadingCount = 0;
    this.#host.showLoading();
  }
}

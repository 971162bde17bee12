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
    host.loadingView.show();
    if (!timeout || timeout <= 0) return;
    host.later(timeout, () => {
      host.hideLoading();
      onTimeout?.();
    });
  }

  /** Ends all requests to show it, however many there were. */
  hide(): void {
    if (this.waitShowLoadingCount > 0) this.waitShowLoadingCount -= 1;
    this.#host.loadingView?.hide();
  }

  /** The view is drawn, or gone. */
  attach(view: LoadingView | null): void {
    this.#host.loadingView = view;
    if (!view || this.waitShowLoadingCount === 0) return;
    this.waitShowLoadingCount = 0;
    this.#host.showLoading();
  }
}

import type { CSSProperties } from "react";
import { failureText } from "@/common/failureText";
import type { ScreenProps } from "@/navigation/ScreenProps";
import type { Lifetime } from "../Lifetime";
import { hideToast, showToast, TOAST_DURATION_MS } from "./showToast";

interface Host {
  readonly state: { textStyle?: CSSProperties };
  readonly props: Pick<ScreenProps, "navigator">;
}

/** The toasts of a screen, in the middle of the app. A toast stays visible if the screen closes. */
export class Toasts {
  readonly #host: Host;
  readonly #lifetime: Lifetime;

  constructor(host: Host, lifetime: Lifetime) {
    this.#host = host;
    this.#lifetime = lifetime;
  }

  /**
   * Shows a toast, but not after a sign-out: the last screen is still open for a moment, and its toasts would cover the
   * sign-in form. Once the screen has closed, only toasts about its running saves show. Calls `onClosed` after the duration,
   * even if another toast has replaced this one, unless the screen has closed by then.
   */
  show(text = "", duration = TOAST_DURATION_MS, onClosed?: () => void): void {
    if (this.#lifetime.isOverAndIdle || this.#host.props.navigator?.isRootReplaced()) return;
    showToast(text, duration, this.#host.state.textStyle);
    if (onClosed) this.#lifetime.later(duration, onClosed);
  }

  hide(text: string): void {
    hideToast(failureText(text));
  }

  /** Shows a toast even if the screen has closed, but not after a sign-out, when another adviser might read it. */
  showOnAnyScreen(text?: string): void {
    if (!this.#host.props.navigator?.isRootReplaced()) showToast(text);
  }
}

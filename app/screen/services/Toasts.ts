import type { CSSProperties } from "react";
import { failureText } from "@/common/failureText";
import type { ScreenProps } from "@/navigation/ScreenProps";
import type { Lifetime } from "../Lifetime";
import { DURATION_MS, endToast, showInToastPlace, showToast } from "./toastPlace";

interface Host {
  readonly state: { textStyle?: CSSProperties };
  readonly props: Pick<ScreenProps, "navigator">;
}

/** A screen's short messages, in the middle of the app. One that shows outlives the screen, which may close right after. */
export class Toasts {
  readonly #host: Host;
  readonly #lifetime: Lifetime;

  constructor(host: Host, lifetime: Lifetime) {
    this.#host = host;
    this.#lifetime = lifetime;
  }

  /**
   * The action runs at the end, also when another toast has taken this one's place, but not once the screen is gone. After a
   * sign-out the last screen is still in sight for a moment, and its messages would show on the sign-in form.
   */
  show(text = "", duration = DURATION_MS, onClosed?: () => void): void {
    if (this.#lifetime.isOver || this.#host.props.navigator?.isRootReplaced()) return;
    showInToastPlace(failureText(text), duration, this.#host.state.textStyle);
    if (onClosed) this.#lifetime.later(duration, onClosed);
  }

  end(text: string): void {
    endToast(failureText(text));
  }

  /** Also once the screen has been left, but not to somebody else: the adviser may have signed out by then. */
  showOnAnyScreen(text?: string): void {
    if (!this.#host.props.navigator?.isRootReplaced()) showToast(text);
  }
}

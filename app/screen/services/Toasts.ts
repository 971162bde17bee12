import type { CSSProperties } from "react";
import { failureText } from "@/common/failureText";
import type { Lifetime } from "../Lifetime";
import { DURATION_MS, showInToastPlace } from "./toastPlace";

interface Host {
  readonly state: { textStyle?: CSSProperties };
}

/** A screen's short messages, in the middle of the app. One that shows outlives the screen, which may close right after. */
export class Toasts {
  readonly #host: Host;
  readonly #lifetime: Lifetime;

  constructor(host: Host, lifetime: Lifetime) {
    this.#host = host;
    this.#lifetime = lifetime;
  }

  /** The action runs at the end, also when another toast has taken this one's place, but not once the screen is gone. */
  show(text = "", duration = DURATION_MS, onClosed?: () => void): void {
    if (this.#lifetime.isOver) return;
    showInToastPlace(failureText(text), duration, this.#host.state.textStyle);
    if (onClosed) this.#lifetime.later(duration, onClosed);
  }
}

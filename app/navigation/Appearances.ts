import type { ScreenName } from "@/common/screenName";
import { createSignal, type Unsubscribe } from "@/native/createSignal";
import { frontScreen, isAnythingMoving, isStillRendered } from "./navigationState";
import type { NavigationState, OpenScreen } from "./navigationState";
import type { NavigatorEvent } from "./Navigator";

/** The appearance or disappearance of a screen. Times are in milliseconds since 1970. */
export interface Appearance {
  screen: ScreenName;
  startTime: number;
  endTime: number;
  /** The navigation command that made the screen appear or disappear. */
  command: string;
}

export interface VisibilityObserver {
  didAppear?: (appearance: Appearance) => void;
  didDisappear?: (appearance: Appearance) => void;
}

type SendEvent = (id: number, event: NavigatorEvent["id"]) => void;

/**
 * Tracks which page is visible. Every screen receives its events in the same order, however quickly screens open and
 * close: didAppear, willDisappear, didDisappear.
 */
export class Appearances {
  readonly #reports = createSignal<{ event: keyof VisibilityObserver; appearance: Appearance }>();
  readonly #sendEvent: SendEvent;
  /** Returns false while the screen's code is still loading. */
  readonly #isMounted: (id: number) => boolean;
  #visible: OpenScreen | undefined;
  #isDisappearing = false;
  #front: number | undefined;
  #cause = { command: "", startTime: 0 };

  constructor(sendEvent: SendEvent, isMounted: (id: number) => boolean) {
    this.#sendEvent = sendEvent;
    this.#isMounted = isMounted;
  }

  observe(observer: VisibilityObserver): Unsubscribe {
    return this.#reports.subscribe(({ event, appearance }) => observer[event]?.(appearance));
  }

  /** Call this before the new state is rendered, while a closing screen can still receive its events. */
  stateChanged(state: NavigationState, command: string): void {
    const front = frontScreen(state)?.id;
    if (front !== this.#front) {
      this.#front = front;
      this.#cause = { command, startTime: Date.now() };
    }
    if (this.#visible && !this.#isDisappearing && this.#visible.id !== front) {
      this.#isDisappearing = true;
      this.#sendEvent(this.#visible.id, "willDisappear");
    }
    if (this.#visible && !isStillRendered(state, this.#visible.id)) this.#endAppearance();
  }

  /** Call this after the state has been rendered, when a new screen can receive its events. */
  stateRendered(state: NavigationState): void {
    if (isAnythingMoving(state)) return;
    if (this.#isDisappearing) this.#endAppearance();
    const front = frontScreen(state);
    if (!front || this.#visible || !this.#isMounted(front.id)) return;
    this.#visible = front;
    this.#sendEvent(front.id, "didAppear");
    this.#report("didAppear", front);
  }

  #endAppearance(): void {
    const gone = this.#visible;
    this.#visible = undefined;
    this.#isDisappearing = false;
    if (!gone) return;
    this.#sendEvent(gone.id, "didDisappear");
    this.#report("didDisappear", gone);
  }

  #report(event: keyof VisibilityObserver, { name }: OpenScreen): void {
    this.#reports.emit({ event, appearance: { screen: name, ...this.#cause, endTime: Date.now() } });
  }
}

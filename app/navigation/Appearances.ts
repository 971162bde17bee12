import type { ScreenName } from "@/common/screenName";
import { frontScreen, isAnythingMoving, isStillThere } from "./navigationState";
import type { NavigationState, OpenScreen } from "./navigationState";
import type { NavigatorEvent } from "./Navigator";

/** One screen's coming into view or leaving it. Times are in milliseconds since 1970. */
export interface Appearance {
  screen: ScreenName;
  startTime: number;
  endTime: number;
  /** The navigation command that caused it. */
  command: string;
}

export interface VisibilityObserver {
  didAppear?: (appearance: Appearance) => void;
  didDisappear?: (appearance: Appearance) => void;
}

type Tell = (id: number, event: NavigatorEvent["id"]) => void;

/**
 * Follows which page is in view. Every screen hears the same three words in the same order, however
 * quickly screens come and go: didAppear, willDisappear, didDisappear.
 */
export class Appearances {
  readonly observers = new Set<VisibilityObserver>();
  readonly #tell: Tell;
  /** Whether the screen's own component stands: its code may still have to come. */
  readonly #hasArrived: (id: number) => boolean;
  #inView: OpenScreen | undefined;
  #departing = false;
  #front: number | undefined;
  #cause = { command: "", startTime: 0 };

  constructor(tell: Tell, hasArrived: (id: number) => boolean) {
    this.#tell = tell;
    this.#hasArrived = hasArrived;
  }

  /** The state has changed and is not drawn yet: a screen that is about to go can still be told. */
  changed(state: NavigationState, command: string): void {
    const front = frontScreen(state)?.id;
    if (front !== this.#front) {
      this.#front = front;
      this.#cause = { command, startTime: Date.now() };
    }
    if (this.#inView && !this.#departing && this.#inView.id !== front) {
      this.#departing = true;
      this.#tell(this.#inView.id, "willDisappear");
    }
    if (this.#inView && !isStillThere(state, this.#inView.id)) this.#depart();
  }

  /** The state is drawn: the new screen exists and can listen. */
  drawn(state: NavigationState): void {
    if (isAnythingMoving(state)) return;
    if (this.#departing) this.#depart();
    const front = frontScreen(state);
    if (!front || this.#inView || !this.#hasArrived(front.id)) return;
    this.#inView = front;
    this.#tell(front.id, "didAppear");
    this.#report("didAppear", front);
  }

  #depart(): void {
    const gone = this.#inView;
    this.#inView = undefined;
    this.#departing = false;
    if (!gone) return;
    this.#tell(gone.id, "didDisappear");
    this.#report("didDisappear", gone);
  }

  #report(event: keyof VisibilityObserver, { name }: OpenScreen): void {
    for (const observer of this.observers) observer[event]?.({ screen: name, ...this.#cause, endTime: Date.now() });
  }
}

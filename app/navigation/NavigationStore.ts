import { createSignal, type Signal, type Unsubscribe } from "@/native/createSignal";
import { Appearances } from "./Appearances";
import { closeDrawerIfScreenChanged } from "./changes";
import { getCloseCommand } from "./getCloseCommand";
import { frontScreen, isAnythingMoving, nothingOpen, screenInReach } from "./navigationState";
import type { NavigationState, OpenLightBox, OpenScreen } from "./navigationState";
import type { LightBoxToOpen, NavigatorEvent, ScreenToOpen } from "./Navigator";
import { registry } from "./registry";

/** Stores which screens are open, and sends them their events. */
export class NavigationStore {
  readonly appearances = new Appearances(
    (id, event) => this.sendEvent(id, event),
    (id) => this.#mounted.has(id),
  );
  /** The screens on which a swipe from the left edge opens the drawer. */
  readonly drawerScreens = new Set<number>();
  #state = nothingOpen;
  #lastId = 0;
  readonly #changed = createSignal();
  readonly #events = new Map<number, Signal<NavigatorEvent>>();
  readonly #waiting = new Set<() => void>();
  /** The screens whose component has been mounted, so that it can receive events. */
  readonly #mounted = new Set<number>();

  readonly getState = (): NavigationState => this.#state;

  readonly subscribe = this.#changed.subscribe;

  change(command: string, change: (state: NavigationState) => NavigationState): void {
    this.#state = closeDrawerIfScreenChanged(this.#state, change(this.#state));
    this.appearances.stateChanged(this.#state, command);
    this.#changed.emit();
  }

  /** `NavigationView` calls this after each render. */
  readonly afterRender = (): void => {
    this.appearances.stateRendered(this.#state);
    if (isAnythingMoving(this.#state)) return;
    const waiting = [...this.#waiting];
    this.#waiting.clear();
    for (const run of waiting) run();
  };

  screenMounted(id: number): void {
    this.#mounted.add(id);
    this.afterRender();
  }

  /** Calls `run` asynchronously, as soon as no screen is moving. Returns a function that cancels the call. */
  afterTransition(run: () => void): () => void {
    const task = () => {
      if (!cancelled) run();
    };
    let cancelled = false;
    if (isAnythingMoving(this.#state)) this.#waiting.add(task);
    else queueMicrotask(task);
    return () => {
      cancelled = true;
    };
  }

  /**
   * Creates the record of a screen that is about to open. The command that opens it sets its root, stack, phase and
   * motion.
   */
  newScreen({ screen: name, props = {}, style }: ScreenToOpen): OpenScreen {
    this.#lastId += 1;
    const own = registry.get(name)?.code.component?.navigatorStyle;
    return { id: this.#lastId, name, props, style: { ...own, ...style }, root: 0, stack: 0, phase: "resting", motion: "slide" };
  }

  newLightBox({ backgroundColor, blur, tapBackgroundToDismiss, ...screen }: LightBoxToOpen): OpenLightBox {
    return { ...this.newScreen(screen), backgroundColor, blur, tapBackgroundToDismiss };
  }

  listen(id: number, listener: (event: NavigatorEvent) => void): Unsubscribe {
    const events = this.#events.get(id) ?? createSignal<NavigatorEvent>();
    this.#events.set(id, events);
    return events.subscribe((event) => {
      try {
        listener(event);
      } catch (error) {
        // An error in one screen must not stop the navigation of the others.
        console.error(error);
      }
    });
  }

  /** Returns false if the screen has no listener. */
  sendEvent(id: number, event: NavigatorEvent["id"]): boolean {
    const events = this.#events.get(id);
    const hasListeners = events !== undefined && events.size > 0;
    events?.emit({ id: event });
    return hasListeners;
  }

  /** Deletes what is stored for a closed or crashed screen. */
  removeScreen(id: number): void {
    this.#events.delete(id);
    this.#mounted.delete(id);
    this.drawerScreens.delete(id);
  }

  /** Whether the adviser has left a tab before its code has loaded. */
  isHiddenTabLoading(): boolean {
    const front = frontScreen(this.#state)?.id;
    const first = this.#state.tabs.flatMap(({ screens }) => screens.slice(0, 1));
    return first.some(({ id, phase }) => id !== front && phase !== "unvisited" && !this.#mounted.has(id));
  }

  isInFront(id: number): boolean {
    return frontScreen(this.#state)?.id === id || screenInReach(this.#state)?.screen.id === id;
  }

  /** Closes a screen in the way it was opened. Returns false if it can't be closed. */
  close(screen: OpenScreen): boolean {
    const closing = getCloseCommand(this.#state, screen);
    if (closing) this.change(closing.command, closing.change);
    return closing !== undefined;
  }
}

export const navigationStore = new NavigationStore();

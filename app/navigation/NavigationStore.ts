import { Appearances } from "./Appearances";
import { closeDrawerIfScreenChanged } from "./changes";
import { frontScreen, isAnythingMoving, nothingOpen, screenInReach } from "./navigationState";
import type { NavigationState, OpenLightBox, OpenScreen } from "./navigationState";
import type { LightBoxToOpen, NavigatorEvent, ScreenToOpen } from "./Navigator";
import { registry } from "./registry";
import { wayOut } from "./wayOut";

type EventListener = (event: NavigatorEvent) => void;

/** Holds what is open, carries out the commands and hands the screens their events. */
export class NavigationStore {
  readonly appearances = new Appearances(
    (id, event) => this.tell(id, event),
    (id) => this.#arrived.has(id),
  );
  /** The screens on which a swipe from the left edge opens the drawer. */
  readonly drawerScreens = new Set<number>();
  #state = nothingOpen;
  #lastId = 0;
  readonly #watchers = new Set<() => void>();
  readonly #listeners = new Map<number, Set<EventListener>>();
  readonly #waiting = new Set<() => void>();
  /** The screens whose own component stands, and can listen. */
  readonly #arrived = new Set<number>();

  readonly getState = (): NavigationState => this.#state;

  readonly subscribe = (watcher: () => void): (() => void) => {
    this.#watchers.add(watcher);
    return () => this.#watchers.delete(watcher);
  };

  change(command: string, change: (state: NavigationState) => NavigationState): void {
    this.#state = closeDrawerIfScreenChanged(this.#state, change(this.#state));
    this.appearances.changed(this.#state, command);
    for (const watcher of this.#watchers) watcher();
  }

  /** The view calls this whenever it has drawn the state. */
  readonly afterRender = (): void => {
    this.appearances.drawn(this.#state);
    if (isAnythingMoving(this.#state)) return;
    const waiting = [...this.#waiting];
    this.#waiting.clear();
    for (const run of waiting) run();
  };

  /** A screen's own component stands. */
  screenMounted(id: number): void {
    this.#arrived.add(id);
    this.afterRender();
  }

  /** Runs once no screen moves any more, and never within the caller's own step. Answers how to call it off. */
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

  /** The record of a screen that is about to open; the command puts it in its place. */
  newScreen({ screen: name, props = {}, style }: ScreenToOpen): OpenScreen {
    this.#lastId += 1;
    const own = registry.get(name)?.code.component?.navigatorStyle;
    return { id: this.#lastId, name, props, style: { ...own, ...style }, root: 0, stack: 0, phase: "resting", motion: "slide" };
  }

  newLightBox({ backgroundColor, blur, tapBackgroundToDismiss, ...screen }: LightBoxToOpen): OpenLightBox {
    return { ...this.newScreen(screen), backgroundColor, blur, tapBackgroundToDismiss };
  }

  listen(id: number, listener: EventListener): () => void {
    const listeners = this.#listeners.get(id) ?? new Set();
    this.#listeners.set(id, listeners.add(listener));
    return () => listeners.delete(listener);
  }

  /** Answers whether somebody listened. */
  tell(id: number, event: NavigatorEvent["id"]): boolean {
    const listeners = [...(this.#listeners.get(id) ?? [])];
    for (const listener of listeners) {
      try {
        listener({ id: event });
      } catch (error) {
        // One screen's slip must not stop the navigation of all.
        console.error(error);
      }
    }
    return listeners.length > 0;
  }

  /** Lets go of everything that was kept for a screen. */
  removeScreen(id: number): void {
    this.#listeners.delete(id);
    this.#arrived.delete(id);
    this.drawerScreens.delete(id);
  }

  isInFront(id: number): boolean {
    return frontScreen(this.#state)?.id === id || screenInReach(this.#state)?.screen.id === id;
  }

  /** Closes a screen in the way it was opened; false when it can't be closed. */
  close(screen: OpenScreen): boolean {
    const way = wayOut(this.#state, screen);
    if (way) this.change(way.command, way.change);
    return way !== undefined;
  }
}

/** The one that the app plays on. */
export const navigationStore = new NavigationStore();

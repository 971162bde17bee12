import { GlobalNotification } from "@/common/GlobalNotification";
import type { LeftDrawerCurrent, LeftDrawerOptions } from "@/common/notificationChannels";
import type { NavigatorEvent } from "@/navigation/Navigator";

interface Host {
  showSlidMenu(options: LeftDrawerOptions): void;
  onUnmount(stop: () => void): () => void;
}

/**
 * Shows a screen's choices in the left drawer. All screens share the drawer, so this fills it and listens to it only while
 * the screen is in view.
 */
export class DrawerMenu {
  readonly #screen: Host;
  readonly #menu: () => LeftDrawerOptions;
  readonly #choose: (choice: LeftDrawerCurrent) => void;
  #stop = () => {};

  constructor(screen: Host, menu: () => LeftDrawerOptions, choose: (choice: LeftDrawerCurrent) => void) {
    this.#screen = screen;
    this.#menu = menu;
    this.#choose = choose;
  }

  open(): void {
    this.#screen.showSlidMenu(this.#menu());
  }

  onNavigatorEvent({ id }: NavigatorEvent): void {
    if (id === "didAppear") this.#subscribe();
    if (id === "didDisappear") this.#stop();
  }

  #subscribe(): void {
    this.#stop();
    this.#stop = this.#screen.onUnmount(GlobalNotification.addLeftDrawerCurrentListeners(this.#choose));
    GlobalNotification.updateLeftDrawerOptionsListeners(this.#menu());
  }
}

import { GlobalNotification } from "@/common/GlobalNotification";
import type { LeftDrawerCurrent, LeftDrawerOptions } from "@/common/notificationChannels";
import type { NavigatorEvent } from "@/navigation/Navigator";

interface Host {
  showSlidMenu(options: LeftDrawerOptions): void;
  onUnmount(stop: () => void): () => void;
}

/** A screen's choices in the left drawer. That is everybody's: what it shows and what is chosen there concerns a screen only while it is in view. */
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
    if (id === "didAppear") this.#follow();
    if (id === "didDisappear") this.#stop();
  }

  #follow(): void {
    this.#stop();
    this.#stop = this.#screen.onUnmount(GlobalNotification.addLeftDrawerCurrentListeners(this.#choose));
    GlobalNotification.updateLeftDrawerOptionsListeners(this.#menu());
  }
}

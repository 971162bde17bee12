/*
 * Keeps a menu's choices and its marked entry in the state and renders both. While it is mounted,
 * two `GlobalNotification` channels feed it: one brings a new list, the other a picked entry,
 * which also closes the drawer. The menu gets no callback from here, so a pick takes effect when
 * it arrives on the second channel.
 */
import { GlobalNotification } from "@/common/GlobalNotification";
import type { LeftDrawerCurrent, LeftDrawerOptions } from "@/common/notificationChannels";
import { DrawerListMenu } from "@/components/DrawerListMenu/DrawerListMenu";
import type { ScreenProps } from "@/navigation/ScreenProps";
import { Screen } from "../Screen";

interface State {
  data: LeftDrawerOptions & { current: LeftDrawerCurrent };
}

/** The left drawer with the choices of the screen that has opened it. */
export class LeftDrawer extends Screen<{}, State> {
  constructor(props: ScreenProps) {
    super(props);
    // Index -1 matches no entry, so nothing is marked before a `current` arrives.
    this.state = { ...this.state, data: { title: "", options: [], current: { index: -1 } } };
  }

  override componentDidMount(): void {
    super.componentDidMount();
    this.onUnmount(GlobalNotification.addLeftDrawerOptionsListeners((options) => this.#fill(options)));
    this.onUnmount(GlobalNotification.addLeftDrawerCurrentListeners((current) => this.#setCurrent(current)));
  }

  /** Shows new choices. If `options` has no `current`, the selected entry stays the same. */
  #fill(options: LeftDrawerOptions): void {
    // Built from the previous state, so a list and a pick that arrive in the same batch don't
    // overwrite each other.
    this.setState(({ data }) => ({ data: { ...options, current: options.current ?? data.current } }));
  }

  #setCurrent(current: LeftDrawerCurrent): void {
    this.setState(({ data }) => ({ data: { ...data, current } }));
    this.close();
  }

  override renderHeader() {
    return null;
  }

  override renderHeaderHeight(): number {
    return 0;
  }

  override renderBody() {
    return <DrawerListMenu {...this.state.data} />;
  }
}

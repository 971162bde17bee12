import type { TabProps } from "@/common/tabModel";
import type { NavigatorEvent } from "@/navigation/Navigator";
import type { ScreenProps } from "@/navigation/ScreenProps";
import { Screen } from "./Screen";

/** The frame of a screen whose own component can't be drawn: its title and the way back, or the tab bar. */
export class Placeholder<Params = {}> extends Screen<Params & Partial<TabProps>> {
  readonly #isTab = this.props.tabs !== undefined;

  constructor(props: ScreenProps & Params & Partial<TabProps>) {
    super(props);
    this.inital({ scrollEnabled: false, showTab: this.#isTab });
  }

  /** No arrow that leads nowhere. */
  override get header() {
    return this.headerWith({ visibleLeftItem: this.showType !== undefined });
  }

  override onNavigatorEvent(event: NavigatorEvent): void {
    if (this.#isTab && event.id === "backPress") this.exitApp();
    else super.onNavigatorEvent(event);
  }
}

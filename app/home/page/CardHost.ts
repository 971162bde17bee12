import { registor } from "@/cards/subscription/registor";
import { subscription, type Subscription } from "@/cards/subscription/subscription";
import { selectTab } from "@/links/selectTab";
import { Screen } from "@/uiKit";

/** A screen whose cards can use its navigation, its messages and its sheets. */
export abstract class CardHost<Params = {}, State = {}> extends Screen<Params, State> {
  /** The parts of the screen that its cards can use. Complete only after the first render. */
  protected get subscriber(): Subscription {
    const { navigator } = this.props;
    return subscription([
      ...(navigator ? [registor.navigation(navigator)] : []),
      registor.toast(this.toast, () => this.isInFront),
      registor.loading(this),
      registor.tabbar({ tabSelected: (index) => this.#showTab(index) }),
      ...(this.selector ? [registor.share(this.selector)] : []),
    ]);
  }

  /** Selects a tab, and closes this page if it is above the tabs. */
  #showTab(index: number): void {
    selectTab(index);
    this.leaveToRoot();
  }
}

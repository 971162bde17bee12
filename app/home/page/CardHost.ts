import { registor } from "@/cards/subscription/registor";
import { subscription, type Subscription } from "@/cards/subscription/subscription";
import { selectTab } from "@/links/selectTab";
import { Screen } from "@/uiKit";

/** A screen that lends its navigation, its toasts and its sheets to the cards that it shows. */
export abstract class CardHost<Params = {}, State = {}> extends Screen<Params, State> {
  /** What the page offers its cards. Its pieces are there only once the screen has been drawn. */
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

  /** A page that lies above the tabs makes way for the one that was asked for. */
  #showTab(index: number): void {
    selectTab(index);
    this.leaveToRoot();
  }
}

import type { Registor } from "@/cards/subscription/CardAction";
import { registor } from "@/cards/subscription/registor";
import { subscription, type Subscription } from "@/cards/subscription/subscription";
import { selectTab } from "@/links/selectTab";
import { Screen } from "@/uiKit";

/** A screen whose cards can use its navigation, its messages and its sheets. */
export abstract class CardHost<Params = {}, State = {}> extends Screen<Params, State> {
  /** Passes the requests of the cards to the parts of the screen. Looks them up each time, because the share sheet is missing at first. */
  protected readonly subscriber: Subscription = { dispatch: (action) => subscription(this.#registors()).dispatch(action) };

  #registors(): Registor[] {
    const { navigator } = this.props;
    return [
      ...(navigator ? [registor.navigation(navigator)] : []),
      registor.toast(this.toast, () => this.isInFront),
      registor.loading(this),
      registor.tabbar({ tabSelected: (index) => this.#showTab(index) }),
      ...(this.selector ? [registor.share(this.selector)] : []),
    ];
  }

  /** Selects a tab, and closes this page if it is above the tabs. */
  #showTab(index: number): void {
    selectTab(index);
    this.leaveToRoot();
  }
}

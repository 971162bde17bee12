import { screenName, asId } from "@/common";
import type { ChosenCustomer } from "@/components/WebView/messages";
import type { Customer } from "@/net/records/Customer";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import type { PageMessages } from "@/screen/SitePage/SitePage";
import { SitePage } from "@/uiKit";

/** A page about a service, on one of the enterprise's sites. */
export abstract class ServicePage<Params extends { uri: string }> extends SitePage<Params> {
  static override readonly screenOptions: ScreenOptions = { ...SitePage.screenOptions, showWatermark: true };

  protected override address(): string {
    return this.props.uri;
  }

  protected override messageHandlers(): PageMessages {
    return {
      ...super.messageHandlers(),
      login: () => this.backToRoot(),
      selectCustomer: () => this.ifSignedIn(() => this.#pickCustomer()),
      getReservationList: () => this.ifSignedIn(() => this.#openReservations()),
      call: ({ phone }) => this.call(String(asId(phone) ?? "")),
    };
  }

  /** Returns the data of a customer that are sent to the page. */
  protected customerForPage({ id, name, gender }: Customer): ChosenCustomer {
    return { id, name, gender: gender === 1 ? "女" : "男" };
  }

  /** Runs the action, or asks the adviser to sign in. Insurance pages can be opened without signing in. */
  protected ifSignedIn(action: () => void): void {
    if (this.state.user) action();
    else this.showToast("请先登录");
  }

  #pickCustomer(): void {
    this.showModal(screenName.INVESTOR_LIST, { callBack: (customer: Customer) => this.sendToPage(this.customerForPage(customer)) });
  }

  #openReservations(): void {
    this.stepBack();
    this.pushModal(screenName.STUDIO_APPOINT);
  }

  protected closeWithdrawn(): void {
    this.showToast("内容已失效！", () => this.back());
  }
}

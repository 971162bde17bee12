import { createRef, type ReactNode } from "react";
import { screenName } from "@/common";
import { textOf } from "@/common/textOf";
import { untrusted } from "@/common/untrusted";
import { recordOf, type ChosenCustomer, type PageToAppMessage } from "@/components/WebView/messages";
import type { WebViewHandle } from "@/components/WebView/WebViewProps";
import type { Customer } from "@/net/records/Customer";
import { Screen, WebHeader, WebView } from "@/uiKit";
import { isPageOf } from "./isPageOf";

/** What the app does when a page says something, by the message's name. What comes with it is from outside. */
export type PageMessages = Readonly<Record<string, (sent: Record<string, unknown>) => void>>;

/** Whether to wait until the screen itself has come in: meanwhile a page could ask for many more. */
export const afterTransition = false;

/** A service that one of the enterprise's sites shows. Its page asks the app for what only the app can do. */
export abstract class ServicePage<Params extends { uri: string }> extends Screen<Params, { canGoBack: boolean }> {
  readonly #page = createRef<WebViewHandle>();
  /** The address of the site. A page from elsewhere can be read, and nothing that it says counts. */
  protected abstract readonly site: string;
  /** What this site's pages say beside what those of all sites do. */
  protected abstract readonly messages: PageMessages;

  readonly #shared: PageMessages = {
    login: () => this.backToRoot(),
    selectCustomer: () => this.#pickCustomer(),
    getReservationList: () => this.#openReservations(),
    call: ({ phone }) => this.call(String(untrusted.id(phone) ?? "")),
    changeDocTitle: ({ title }) => this.setState({ title: textOf(title) }),
  };

  constructor(props: ServicePage<Params>["props"]) {
    super(props);
    this.inital({ scrollEnabled: false, showWatermark: true });
    this.state = { ...this.state, canGoBack: false };
  }

  /** What the page gets to know of a customer. */
  protected describe({ id, name, gender }: Customer): ChosenCustomer {
    return { id, name, gender: gender === 1 ? "女" : "男" };
  }

  protected nameOf({ type }: PageToAppMessage): string | undefined {
    return type;
  }

  /** The page's own history has changed. */
  protected onNavigation(canGoBack: boolean): void {
    this.setState({ canGoBack });
  }

  /** Stands on the right of the title. */
  protected renderActions?(): ReactNode;

  #handleMessage(message: PageToAppMessage): void {
    if (!isPageOf(this.site, this.props.uri)) return;
    const name = this.nameOf(message) ?? "";
    const known = { ...this.#shared, ...this.messages };
    if (Object.hasOwn(known, name)) known[name]!(recordOf(message.data));
  }

  #pickCustomer(): void {
    const callBack = (customer: Customer) => this.#page.current?.sendMessage(this.describe(customer));
    this.showModal(screenName.INVESTOR_LIST, { callBack });
  }

  #openReservations(): void {
    if (this.state.canGoBack) this.#page.current?.goBack();
    this.pushModal(screenName.STUDIO_APPOINT, {}, afterTransition);
  }

  protected closeWithdrawn(): void {
    this.showToast("内容已失效！", () => this.back());
  }

  protected goBack(): void {
    if (this.state.canGoBack) this.#page.current?.goBack();
    else this.back();
  }

  override renderHeader() {
    const { title = this.getTitle(), canGoBack } = this.state;
    return (
      <WebHeader
        title={title}
        canGoBack={canGoBack}
        onBack={() => this.goBack()}
        onClose={() => this.back()}
        rightItem={this.renderActions?.()}
      />
    );
  }

  override renderBody() {
    return (
      <WebView
        ref={this.#page}
        source={{ uri: this.props.uri }}
        startInLoadingState
        handleMessage={(message) => this.#handleMessage(message)}
        onNavigationStateChange={({ canGoBack }) => this.onNavigation(canGoBack)}
      />
    );
  }
}

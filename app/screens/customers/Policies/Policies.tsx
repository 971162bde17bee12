import { createRef } from "react";
import { textOf } from "@/common/textOf";
import { untrusted } from "@/common/untrusted";
import type { PageToAppMessage } from "@/components/WebView/messages";
import type { WebViewHandle } from "@/components/WebView/WebViewProps";
import { insurancePage } from "@/net/links";
import type { Id } from "@/net/records/Id";
import { Screen, WebHeader, WebView } from "@/uiKit";

export interface PoliciesParams {
  /** The customer's id, under the name that the insurance site has for it. */
  adviserId: Id;
}

/** A customer's insurance policies, which the insurance site shows. */
export class Policies extends Screen<PoliciesParams, { canGoBack: boolean }> {
  readonly #page = createRef<WebViewHandle>();

  constructor(props: Policies["props"]) {
    super(props);
    this.inital({ scrollEnabled: false });
    this.state = { ...this.state, canGoBack: false };
  }

  #handleMessage({ type, data }: PageToAppMessage): void {
    const fields = untrusted.record(data);
    if (!fields) return;
    if (type === "changeDocTitle") this.setState({ title: textOf(fields.title) });
    if (type === "navState") this.setState({ canGoBack: fields.canGoBack === true });
  }

  #goBack(): void {
    if (this.state.canGoBack) this.#page.current?.goBack();
    else this.back();
  }

  override renderHeader() {
    const { title = this.getTitle(), canGoBack } = this.state;
    return <WebHeader title={title} canGoBack={canGoBack} onBack={() => this.#goBack()} onClose={() => this.back()} />;
  }

  override renderBody() {
    const { user } = this.state;
    if (!user) return null;
    const { entId, token, name1 } = user;
    const query = { isrn: 1, tab: "investor", adviserId: this.props.adviserId, entId, tokens: token, appkey: name1 };
    return (
      <WebView
        ref={this.#page}
        source={{ uri: insurancePage("/policylist", query) }}
        startInLoadingState
        handleMessage={(message) => this.#handleMessage(message)}
        onNavigationStateChange={({ canGoBack }) => this.setState({ canGoBack })}
      />
    );
  }
}

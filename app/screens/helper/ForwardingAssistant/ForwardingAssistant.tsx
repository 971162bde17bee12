import { global, image, screenName } from "@/common";
import type { WechatArticle } from "@/net/records/WechatArticle";
import { Screen } from "@/uiKit";
import { LinkField } from "./LinkField";
import { RecentArticles } from "./RecentArticles";

interface State {
  /** The link in the field. */
  link: string;
}

/** Lets the adviser choose a WeChat article to edit and share, by its link or from two lists of recent articles. */
export class ForwardingAssistant extends Screen<{}, State> {
  constructor(props: ForwardingAssistant["props"]) {
    super(props);
    this.state = { ...this.state, link: "" };
  }

  #editLink(): void {
    const { link } = this.state;
    if (link.startsWith(global.VALID_WECHAT_URI_PREFIX)) this.pushModal(screenName.LEADS_HELPER_TRANSMIT_EDIT, { uri: link });
    else this.showToast("请输入正确的微信公众号文章地址");
  }

  readonly #editArticle = ({ url, title, author, avatar }: WechatArticle) =>
    this.pushModal(screenName.LEADS_HELPER_TRANSMIT_EDIT, { uri: url, title, author, avatar });

  override renderHeader() {
    return this.headerWith({
      rightIcon: image.leads.helper.history,
      rightLabel: "历史转发",
      onPressRight: () => this.pushModal(screenName.LEADS_HELPER_TRANSMIT_HISTORY),
    });
  }

  override renderBody() {
    const { link } = this.state;
    return (
      <>
        <LinkField
          link={link}
          onChange={(text) => this.setState({ link: text })}
          onEdit={() => this.#editLink()}
          onShowTutorial={() => this.pushModal(screenName.LEADS_HELPER_TRANSMIT_TUTORIAL)}
        />
        <RecentArticles onPress={this.#editArticle} />
      </>
    );
  }
}

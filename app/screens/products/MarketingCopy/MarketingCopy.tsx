import { api, enumType, image, ShareUtil, asString } from "@/common";
import { BaseTextInput } from "@/components/baseControls";
import { ShareTarget } from "@/components/ShareSelector/ShareTarget";
import { clipboard } from "@/native/clipboard";
import type { Id } from "@/net/records/Id";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { Screen } from "@/uiKit";
import styles from "./MarketingCopy.module.css";

export interface MarketingCopyParams {
  id: Id;
  /** 0 for a product in the older form. */
  newTemplate?: number;
}

interface State {
  /** Missing until the adviser has typed something. */
  text?: string;
}

const { WX, WX_CIRCLE, SMS } = enumType.sharePlatform;
const { share_wechat, share_friends, share_message, share_copy } = image.icon;

const targets = [
  { name: "微信好友", icon: share_wechat, platform: WX },
  { name: "朋友圈", icon: share_friends, platform: WX_CIRCLE },
  { name: "信息", icon: share_message, platform: SMS },
];

/** The enterprise's marketing text for a product. The adviser can edit, share and copy it. */
export class MarketingCopy extends Screen<MarketingCopyParams, State> {
  static override readonly screenOptions: ScreenOptions = { title: "营销文案", scrollEnabled: false };

  readonly #product = this.query(() => {
    const { id, newTemplate } = this.props;
    return newTemplate === 0 ? api.getProductDetail({ value: id }) : api.getProductPage({ id });
  });

  override componentDidMount(): void {
    super.componentDidMount();
    void this.withLoadingView(this.#product.loadIfNeeded);
  }

  /** The text in the field. It is the product's text until the adviser types something. */
  get #text(): string | undefined {
    return this.state.text ?? asString(this.#product.data?.productMarketingCopy);
  }

  /** Calls `send` with the text, or shows a message if it is empty. */
  #send(send: (text: string) => void): void {
    const text = this.#text;
    if (text) send(text);
    else this.showAlertOnlyOK("营销文案不能为空");
  }

  readonly #copy = async (text: string): Promise<void> => {
    this.showToast((await clipboard.setString(text)) ? "复制成功" : "复制失败");
  };

  #share(text: string, platform: number): void {
    ShareUtil.share(text, null, null, null, platform, (_code, message) => this.showToast(message));
  }

  override renderBody() {
    return (
      <div className={styles.page}>
        <BaseTextInput
          multiline
          className={styles.text}
          aria-label="营销文案"
          value={this.#text}
          onChangeText={(text) => this.setState({ text })}
        />
        <h2 className={styles.caption}>分享到</h2>
        <div className={styles.targets}>
          {targets.map(({ name, icon, platform }) => (
            <ShareTarget key={name} name={name} icon={icon} onPress={() => this.#send((text) => this.#share(text, platform))} />
          ))}
          <ShareTarget name="复制" icon={share_copy} onPress={() => this.#send(this.#copy)} />
        </div>
      </div>
    );
  }
}

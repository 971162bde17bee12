import { MarketingPageCard } from "@/cards/MarketingPageCard/MarketingPageCard";
import { api, global } from "@/common";
import { deviceEvents } from "@/native/deviceEvents";
import type { ApiResult } from "@/net/call";
import { orSay } from "@/net/orSay";
import { store } from "@/store";
import { globalActions } from "@/store/globalActions";
import { renewCard } from "@/store/keepCard";
import { Screen } from "@/uiKit";
import { offeredStyles, type StyleOption } from "./offeredStyles";
import { StyleStrip } from "./StyleStrip";
import styles from "./CardStyles.module.css";

interface State {
  /** Missing until the enterprise has told them. */
  options?: StyleOption[];
  /** The code of the style that is shown. */
  chosen?: number;
}

/** Chooses how the business card looks, on the card itself. */
export class CardStyles extends Screen<{}, State> {
  static override readonly frame = { scrollEnabled: false };

  override async componentDidMount(): Promise<void> {
    super.componentDidMount();
    const { data: options } = await this.untilLoaded(loadStyles);
    const current = options.find(({ code }) => String(code) === String(this.signedIn.user.style));
    this.setState({ options, chosen: (current ?? options[0])?.code });
  }

  readonly #save = this.once(async () => {
    const { success } = await this.askServer(this.#send, this.state.chosen!);
    if (success) this.showToast("更换样式成功", () => this.back());
    return success;
  });

  /** The card has changed also for whoever has left the screen meanwhile. */
  readonly #send = async (style: number) => {
    const reply = await orSay(api.updateCardStyle, "更换样式失败")({ style });
    if (reply.success) {
      await store.dispatch(globalActions.userActions.reset({ id: this.signedIn.user.id, style }));
      deviceEvents.emit(global.CHANGE_CARD_STYLE_NOTIFICATION, { cardStyle: style });
    } else if (reply.unsaved === "maybe") {
      await renewCard();
    }
    return reply;
  };

  override renderHeader() {
    return this.headerWith({ rightTitle: "保存", rightState: this.state.chosen !== undefined, onPressRight: this.#save });
  }

  override renderBody() {
    const { options, chosen } = this.state;
    if (!options) return null;
    if (chosen === undefined) return this.renderEmpty({ title: "暂无可更换的样式" });
    return (
      <>
        <div className={styles.preview}>
          <MarketingPageCard cardStyle={chosen} showMore={false} />
        </div>
        <StyleStrip options={options} chosen={chosen} onChoose={(code) => this.setState({ chosen: code })} />
      </>
    );
  }
}

async function loadStyles(): Promise<ApiResult<StyleOption[]>> {
  const { success, msg, data } = await api.searchCardConfig();
  return success ? { success, data: offeredStyles(data?.cardCfg) } : { success, msg: msg || "获取名片样式失败" };
}

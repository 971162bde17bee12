import { MarketingPageCard } from "@/cards/MarketingPageCard/MarketingPageCard";
import { api, global, image } from "@/common";
import { deviceEvents } from "@/native/deviceEvents";
import type { ApiResult } from "@/net/call";
import { withFallbackMessage } from "@/net/withMessage";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { store } from "@/store";
import { globalActions } from "@/store/globalActions";
import { reloadStoredUser } from "@/store/updateStoredUser";
import { Screen } from "@/uiKit";
import { offeredStyles, type StyleOption } from "./offeredStyles";
import { StyleStrip } from "./StyleStrip";
import styles from "./CardStyles.module.css";

interface State {
  /** The code of the style that the adviser has chosen here. */
  chosen?: number;
}

/** Chooses the style of the business card, with a preview. */
export class CardStyles extends Screen<{}, State> {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  readonly #options = this.requiredQuery(loadStyles);

  /** The code of the style that is shown. */
  get #shown(): number | undefined {
    const { data: options = [] } = this.#options;
    const current = options.find(({ code }) => String(code) === String(this.signedIn.user.style));
    return this.state.chosen ?? (current ?? options[0])?.code;
  }

  readonly #save = this.submitOnce(async () => {
    const { success } = await this.callServer(this.#send, this.#shown!);
    if (success) this.backWithToast("更换样式成功");
    return success;
  });

  /** Saves the style, and updates the cards on other screens, even if this screen closes meanwhile. */
  readonly #send = async (style: number) => {
    const reply = await withFallbackMessage(api.updateCardStyle, "更换样式失败")({ style });
    if (reply.success) {
      await store.dispatch(globalActions.userActions.reset({ id: this.signedIn.user.id, style }));
      deviceEvents.emit(global.CHANGE_CARD_STYLE_NOTIFICATION, { cardStyle: style });
    } else if (reply.unsaved === "maybe") {
      void reloadStoredUser();
    }
    return reply;
  };

  override renderHeader() {
    return this.headerWith({ rightTitle: "保存", rightState: this.#shown !== undefined, onPressRight: this.#save });
  }

  override renderBody() {
    const { data: options } = this.#options;
    const chosen = this.#shown;
    if (!options) return null;
    if (chosen === undefined) return this.renderEmpty({ source: image.icon.empty, title: "暂无可更换的样式" });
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
  const { data, ...reply } = await withFallbackMessage(api.searchCardConfig, "获取名片样式失败")();
  return reply.success ? { ...reply, data: offeredStyles(data?.cardCfg) } : reply;
}

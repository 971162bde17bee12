/*
 * Lets the adviser edit one text, which starts as the stored WeChat id and follows the typing from
 * the first change on. The value is derived anew on each read from the typed and the stored text,
 * so the field and the save request can't differ. Saving leaves the screen only after the platform
 * has accepted the id.
 */
import { api, objectUtils } from "@/common";
import { withFallbackMessage } from "@/net/withMessage";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { Screen } from "@/uiKit";
import { TextAreaField } from "../parts/TextAreaField";
import styles from "./SetWechat.module.css";

/** The platform's `code` if the adviser has no WeChat id yet. */
const NO_WECHAT_ID = 410026;

/**
 * A missing id becomes a success without data, so the form opens empty instead of reporting a
 * failure.
 */
const loadWechat = async (params: { userId: number }) => {
  const reply = await withFallbackMessage(api.getWechat, "获取微信失败")(params);
  return reply.code === NO_WECHAT_ID ? { success: true } : reply;
};

/** Edits the WeChat id that the adviser can send in a chat with one tap. */
export class SetWechat extends Screen<{}, { typed?: string }> {
  static override readonly screenOptions: ScreenOptions = { title: "设置微信号" };

  readonly #stored = this.query(() => loadWechat({ userId: this.signedIn.user.id }));

  /**
   * Typed text wins even when it is "", because `??` skips only null and undefined. An emptied
   * field therefore doesn't jump back to the stored id.
   */
  get #wechat(): string {
    return objectUtils.removeEmojis(this.state.typed ?? this.#stored.data?.wechat ?? "");
  }

  /**
   * The returned boolean tells `submitOnce` whether the job is done: after false the adviser can
   * press again, after true further presses send nothing.
   */
  readonly #save = this.submitOnce(async () => {
    const wechat = this.#wechat;
    if (!wechat) {
      this.showToast("请填写微信号");
      return false;
    }
    const { success } = await this.callServer(withFallbackMessage(api.setWechat, "设置微信号失败"), {
      wechat,
      userId: this.signedIn.user.id,
    });
    if (success) this.showToast("设置微信号成功", () => this.back());
    return success;
  });

  override renderHeader() {
    return this.headerWith({ rightTitle: "完成", onPressRight: this.#save });
  }

  override renderBody() {
    return (
      <>
        <TextAreaField
          label="微信号"
          value={this.#wechat}
          placeholder="您可以添加我的微信号：XXXXXX，以便更加高效快捷为您服务"
          maxLength={100}
          onChangeText={(typed) => this.setState({ typed })}
        />
        <p className={styles.note}>
          注：您可编辑您的微信号码，完成设置后可在单聊页面快速发送自己的微信号给对方，同时投资人也可在聊天窗口中快速获取您的微信号码。
        </p>
      </>
    );
  }
}

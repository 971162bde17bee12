import { createRef } from "react";
import { api, image, screenName } from "@/common";
import type { WechatTarget } from "@/components/ShareSelector/wechatTarget";
import { fetchPicture } from "@/net/fetchPicture";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import type { SharedCode } from "@/screen/services/CurrentCode";
import { StartedShare } from "@/screen/services/StartedShare";
import { PictureCopy, PosterActions, Screen } from "@/uiKit";
import { recordFields, type SharedProduct } from "../sharing/configuredShare";
import { PosterCodes } from "./PosterCodes";
import { PosterImageView, type Poster } from "./PosterImageView";
import { codeTarget, readPosterSet } from "./posterOptions";
import styles from "./ProductPoster.module.css";

export type ProductPosterParams = Poster & SharedProduct;

/** A product's poster with the adviser's name and a scannable code, to be saved or sent. */
export class ProductPoster extends Screen<ProductPosterParams> {
  static override navigatorStyle = { statusBarColor: "#fff", statusBarTextColorScheme: "dark" } as const;
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  readonly #adviser = this.query(() => api.getMyInfo({ token: this.token }));
  readonly #codes = new PosterCodes(this, this.props);
  readonly #copy = createRef<HTMLDivElement>();

  override componentDidMount(): void {
    super.componentDidMount();
    // The poster loads its picture itself. This request only adds the loading view and an error message.
    void this.callServer(fetchPicture, this.props.uri, "海报加载失败");
  }

  get #posterSet(): number {
    return readPosterSet(this.#adviser.data?.posterSet);
  }

  #openSettings(): void {
    const { uri, no, templateId, productName, advisorShareConfig, showWatermark } = this.props;
    const refereshSetting = (posterSet: number) => this.#adviser.setData((adviser) => ({ ...adviser, posterSet }));
    const poster = { uri, no, templateId, productName, advisorShareConfig, showWatermark };
    this.pushModal(screenName.SERVICE_V2_POSTER_SETTING, { ...poster, refereshSetting });
  }

  readonly #savePoster = this.oneAtATime(async () => {
    const code = await this.#preparePoster();
    // The platform counts a saved poster as sent.
    if (await this.savePicture(this.#copy.current)) this.#record("微信好友", code);
  });

  override onShareWechat(target: WechatTarget): void {
    void this.#sharePoster(target);
  }

  readonly #sharePoster = this.oneAtATime(async (target: WechatTarget) => {
    const code = await this.#preparePoster();
    if (await this.sharePicture(this.#copy.current, target)) this.#record(target, code);
  });

  /** Resolves with the poster's code after the poster has been drawn with it and with the adviser's options. */
  #preparePoster(): Promise<SharedCode | undefined> {
    return this.withLoadingView(async () => {
      await this.#adviser.loadIfNeeded();
      const target = codeTarget(this.#posterSet, this.props.advisorShareConfig);
      await this.#codes.fetch(target);
      await new Promise<void>((drawn) => this.forceUpdate(drawn));
      return this.#codes.get(target);
    });
  }

  #record(target: WechatTarget, code: SharedCode | undefined): void {
    const { share = new StartedShare() } = code ?? {};
    void share.record(target, recordFields(this.props));
  }

  override renderHeader() {
    return this.headerWith({
      titleStyle: { color: "var(--color-title)" },
      style: { backgroundColor: "#fff" },
      leftIcon: image.college.close,
      leftLabel: "关闭",
      rightTitle: "设置",
      rightTitleStyle: { color: "var(--color-title)" },
      onPressRight: () => this.#openSettings(),
    });
  }

  override renderBody() {
    const poster = { poster: this.props, posterSet: this.#posterSet, codes: this.#codes, user: this.signedIn.user };
    return (
      <div className={styles.body}>
        <PosterImageView {...poster} />
        <PosterActions onShare={() => this.showShareSheet({})} onSave={this.#savePoster} />
        <PictureCopy ref={this.#copy}>
          <PosterImageView {...poster} isShotView />
        </PictureCopy>
      </div>
    );
  }
}

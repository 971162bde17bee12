import { api } from "@/common";
import { saveWithCurrentData } from "@/net/saveWithCurrentData";
import { HSpaceing, Screen, Setting } from "@/uiKit";
import { PosterCodes } from "../ProductPoster/PosterCodes";
import { PosterImageView } from "../ProductPoster/PosterImageView";
import { hasOption, posterOption, readPosterSet, withOption, type PosterOption } from "../ProductPoster/posterOptions";
import type { ProductPosterParams } from "../ProductPoster/ProductPoster";
import styles from "./PosterSettings.module.css";

export interface PosterSettingsParams extends ProductPosterParams {
  /** Called after each save, even if the screen has closed. `posterSet` is the sum of the chosen values of `posterOption`. */
  refereshSetting?: (posterSet: number) => void;
}

const parts: readonly [name: string, option: PosterOption][] = [
  ["个人信息", posterOption.info],
  ["产品详情码", posterOption.detail],
  ["顾问名片码", posterOption.card],
];

/** The options of the adviser's posters, with a preview. */
export class PosterSettings extends Screen<PosterSettingsParams> {
  /** Required, because without the stored options the first change would overwrite them. */
  readonly #adviser = this.requiredQuery(() => api.getMyInfo({ token: this.token }));
  readonly #codes = new PosterCodes(this, this.props);

  /** Changes one option. The platform stores all options in one number, so the others must be up to date. */
  readonly #save = (option: PosterOption, isShown: boolean) =>
    saveWithCurrentData(this.#adviser, "getMyInfo", async (current) => {
      const before = readPosterSet(current.posterSet);
      const posterSet = withOption(before, option, isShown);
      // Saves nothing if the adviser has pressed the same switch again before the first save had ended.
      if (posterSet === before) return { success: true };
      const reply = await api.passportUpdatePosterSet(posterSet);
      if (reply.success) {
        this.#adviser.setData((adviser) => ({ ...adviser, posterSet }));
        this.props.refereshSetting?.(posterSet);
      }
      return reply;
    });

  #row(posterSet: number, name: string, option: PosterOption) {
    const value = hasOption(posterSet, option);
    return (
      <Setting
        key={name}
        type="switch"
        followsValue
        item={{ name, value }}
        onPress={() => void this.callServer(this.#save, option, !value)}
      />
    );
  }

  override renderBody() {
    const { data: adviser } = this.#adviser;
    if (!adviser) return null;
    const posterSet = readPosterSet(adviser.posterSet);
    return (
      <>
        {HSpaceing}
        {this.#row(posterSet, "全部展示", posterOption.all)}
        {HSpaceing}
        {parts.map(([name, option]) => this.#row(posterSet, name, option))}
        <section className={styles.preview}>
          <h2>海报预览</h2>
          <PosterImageView poster={this.props} posterSet={posterSet} codes={this.#codes} user={this.signedIn.user} />
        </section>
      </>
    );
  }
}

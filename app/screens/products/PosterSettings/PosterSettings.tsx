import { api } from "@/common";
import { telling } from "@/net/telling";
import { HSpaceing, Screen, Setting } from "@/uiKit";
import { PosterCodes } from "../ProductPoster/PosterCodes";
import { PosterImageView } from "../ProductPoster/PosterImageView";
import { flipped, isOn, posterOption, readPosterSet, type PosterOption } from "../ProductPoster/posterOptions";
import type { ProductPosterParams } from "../ProductPoster/ProductPoster";
import styles from "./PosterSettings.module.css";

export interface PosterSettingsParams extends ProductPosterParams {
  /** Told what stands on the posters from now on: the bits of `posterOption`. */
  refereshSetting?: (posterSet: number) => void;
}

const parts: readonly [name: string, option: PosterOption][] = [
  ["个人信息", posterOption.info],
  ["产品详情码", posterOption.detail],
  ["顾问名片码", posterOption.card],
];

/** What stands on the adviser's posters. */
export class PosterSettings extends Screen<PosterSettingsParams, { posterSet?: number }> {
  readonly #codes = new PosterCodes(this, this.props);

  override componentDidMount(): void {
    super.componentDidMount();
    void this.#request();
  }

  /** Without what is stored, the first change would overwrite it. */
  async #request(): Promise<void> {
    const { data } = await this.untilLoaded(api.getMyInfo, { token: this.token });
    this.#show(readPosterSet(data?.posterSet));
  }

  #show(posterSet: number): void {
    this.setState({ posterSet });
    this.props.refereshSetting?.(posterSet);
  }

  readonly #save = telling(
    (posterSet: number) => api.passportUpdatePosterSet(posterSet),
    (posterSet) => (posterSet === undefined ? void this.#request() : this.#show(posterSet)),
  );

  readonly #change = this.oneAtATime((posterSet: number) => this.askServer(this.#save, posterSet));

  #row(posterSet: number, name: string, option: PosterOption) {
    const item = { name, value: isOn(posterSet, option) };
    return <Setting key={name} type="switch" followsValue item={item} onPress={() => this.#change(flipped(posterSet, option))} />;
  }

  override renderBody() {
    const { posterSet } = this.state;
    if (posterSet === undefined) return null;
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

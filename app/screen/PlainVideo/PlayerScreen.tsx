import { image } from "@/common/image";
import { BaseTouchable } from "@/components/baseControls/BaseTouchable";
import { MediaPlayer, type MediaPlayerProps } from "@/components/MediaPlayer/MediaPlayer";
import { Screen } from "../Screen";
import styles from "./PlayerScreen.module.css";

/** Shows nothing but one recording. */
export abstract class PlayerScreen<Params> extends Screen<Params> {
  static override navigatorStyle = { statusBarColor: "#000", statusBarTextColorScheme: "light" } as const;

  #player: MediaPlayer | null = null;
  readonly #takePlayer = (player: MediaPlayer | null): void => void (this.#player = player);

  abstract recording(): MediaPlayerProps;

  /** The first press ends a video's full screen. */
  override back(): void {
    if (this.#player?.isFullScreen()) return this.#player.lockToPortrait();
    this.#player?.shutdown();
    super.back();
  }

  override render() {
    return (
      <div className={styles.screen}>
        <MediaPlayer ref={this.#takePlayer} navigator={this.props.navigator} {...this.recording()} />
        <BaseTouchable className={styles.back} aria-label="返回" onPress={() => this.back()}>
          <img src={image.icon.backWite} alt="" />
        </BaseTouchable>
      </div>
    );
  }
}

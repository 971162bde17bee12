import { image } from "@/common/image";
import { BaseTouchable } from "@/components/baseControls/BaseTouchable";
import { Screen } from "../Screen";
import { MediaPlayer, type MediaPlayerHandle } from "./MediaPlayer";
import styles from "./PlainVideo.module.css";

export interface PlainVideoParams {
  videoUrl: string;
}

/** One video over the whole screen. */
export class PlainVideo extends Screen<PlainVideoParams> {
  static override navigatorStyle = { statusBarColor: "#000", statusBarTextColorScheme: "light" } as const;

  #player: MediaPlayerHandle | null = null;
  readonly #takePlayer = (player: MediaPlayerHandle | null): void => void (this.#player = player);

  /** The first press ends a video's full screen. */
  override back(): void {
    if (this.#player?.isFullScreen()) return this.#player.lockToPortrait();
    this.#player?.shutdown();
    super.back();
  }

  override render() {
    return (
      <div className={styles.screen}>
        <MediaPlayer ref={this.#takePlayer} url={this.props.videoUrl} />
        <BaseTouchable className={styles.back} aria-label="返回" onPress={() => this.back()}>
          <img src={image.icon.backWite} alt="" />
        </BaseTouchable>
      </div>
    );
  }
}

/*
 * Draws a player and a back arrow as the whole screen, for subclasses that only say what to play.
 * The arrow calls the same `back` as other callers, so it too leaves full screen before it closes
 * the screen.
 */
import { image } from "@/common/image";
import { BaseTouchable } from "@/components/baseControls/BaseTouchable";
import { MediaPlayer, type MediaPlayerProps } from "@/components/MediaPlayer/MediaPlayer";
import { Screen } from "../Screen";
import styles from "./PlayerScreen.module.css";

/** A screen that only plays a video or an audio recording. */
export abstract class PlayerScreen<Params> extends Screen<Params> {
  static override navigatorStyle = { statusBarColor: "#000", statusBarTextColorScheme: "light" } as const;

  #player: MediaPlayer | null = null;
  /**
   * A field, so that the function stays the same between renders. React would otherwise clear and
   * set the ref each time.
   */
  readonly #setPlayer = (player: MediaPlayer | null): void => void (this.#player = player);

  /**
   * Called during each render. Its properties are spread last, so they win over `navigator`.
   */
  abstract recording(): MediaPlayerProps;

  /** Leaves a video's full screen first; the next press closes the screen. */
  override back(): void {
    if (this.#player?.isFullScreen()) return this.#player.lockToPortrait();
    // Stops the player while the ref still holds it; unmounting sets the ref to null.
    this.#player?.shutdown();
    super.back();
  }

  override render() {
    return (
      <div className={styles.screen}>
        <MediaPlayer ref={this.#setPlayer} navigator={this.props.navigator} {...this.recording()} />
        <BaseTouchable className={styles.back} aria-label="返回" onPress={() => this.back()}>
          <img src={image.icon.backWite} alt="" />
        </BaseTouchable>
      </div>
    );
  }
}

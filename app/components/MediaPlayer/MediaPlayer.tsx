import { Component, type CSSProperties } from "react";
import { RemotePicture } from "@/components/Image/RemotePicture";
import { LoadingView } from "@/components/LoadingView/LoadingView";
import { appState } from "@/native/appState";
import { openFullScreen } from "@/native/fullScreen";
import { orientation, type Orientation } from "@/native/orientation";
import { silence, SoundPlayer, type Phase, type Playback } from "@/native/SoundPlayer";
import type { Navigator, NavigatorEvent } from "@/navigation/Navigator";
import { mediaAddress } from "@/storage/downloads/mediaAddress";
import { CoverControls, PageControls } from "./AudioControls";
import { playbackState } from "./playbackState";
import { VideoControls } from "./VideoControls";
import styles from "./MediaPlayer.module.css";

export interface MediaPlayerProps {
  type: "VIDEO" | "AUDIO";
  /** Whose look it has. */
  subType?: "service-detail";
  /** Of the web, or the path of a downloaded file. */
  url?: string;
  /** Where the recording lies in the web. As long as this stays, another `url` waits for the next start. */
  originalUrl?: string;
  /** Covers a video until it shows, and lies behind the controls of an audio. */
  avatar?: string;
  /** Where to begin, in milliseconds. */
  lastDuration?: number | null;
  /** Waits for a tap, or for the host. */
  defaultPause?: boolean;
  /** A turned phone changes nothing. */
  forcePortrait?: boolean;
  /** Nothing starts. */
  disable?: boolean;
  width?: number;
  height?: number;
  left?: number;
  top?: number;
  /** Of the host. */
  navigator?: Pick<Navigator, "isInFront" | "onEvent">;
  canNext?: boolean;
  canPrevious?: boolean;
  next?: () => void;
  previous?: () => void;
  /** It plays. */
  onLoad?: (isLoaded: true) => void;
  onPlayEnd?: (hasEnded: true) => void;
  /** It rests or goes on, whoever wanted that. */
  onResumePause?: (info: { playbackState: number }) => void;
  onOrientationChange?: (orientation: Orientation) => void;
}

export interface PlaybackInfo {
  /** In seconds, like the duration. */
  currentPlaybackTime: number;
  duration: number;
  playbackState: number;
}

interface State {
  playback: Playback;
  isFullScreen: boolean;
}

const audioLooks = {
  plain: { Controls: CoverControls, style: styles.cover },
  "service-detail": { Controls: PageControls, style: styles.page },
};

const px = (length?: number) => length && `${length}px`;
const isAsked = (phase: Phase) => phase === "starting" || phase === "playing";

/** Plays the recordings of courses, products and customers. What it shows follows from the phase that the recording is in. */
export class MediaPlayer extends Component<MediaPlayerProps, State> {
  override state: State = { playback: silence, isFullScreen: false };

  readonly #player = new SoundPlayer((playback) => this.#follow(playback));
  #stops: ((() => void) | undefined)[] = [];
  #phase: Phase = "resting";
  #box: HTMLDialogElement | null = null;
  #endFullScreen?: () => void;
  /** With what was to be seen when another screen lay above. */
  #goOn = (): void => {};

  override componentDidMount(): void {
    const { navigator, defaultPause, lastDuration } = this.props;
    this.#stops = [
      orientation.onChange((now) => this.#onOrientationChange(now)),
      appState.onChange((state) => state === "active" && this.#onAppActive()),
      navigator?.onEvent((event) => this.#onNavigatorEvent(event)),
    ];
    if (!defaultPause) this.start(lastDuration);
    if (orientation.current === "LANDSCAPE") this.#enterLandscape();
  }

  override componentDidUpdate(before: MediaPlayerProps): void {
    const { url, originalUrl = url, lastDuration, forcePortrait } = this.props;
    if (url && originalUrl !== (before.originalUrl ?? before.url)) this.start(lastDuration);
    if (forcePortrait && !before.forcePortrait) this.lockToPortrait();
  }

  override componentWillUnmount(): void {
    for (const stop of this.#stops) stop?.();
    this.#endFullScreen?.();
    this.#player.close();
  }

  /** From so many milliseconds on. */
  start(seek?: number | null): void {
    const { url, disable } = this.props;
    if (!url || disable) return;
    if (this.#isInFront()) this.#player.start(mediaAddress(url), (Number(seek) || 0) / 1000);
    else this.#goOn = () => this.start(seek);
  }

  pause(): void {
    this.#player.pause();
  }

  /** What has ended begins anew, and what broke off goes on from there. */
  resumePause(): void {
    const { phase, position } = this.#player.playback;
    if (phase === "playing") this.pause();
    else if (phase === "paused") this.#player.play();
    else if (phase !== "starting") this.start(position * 1000);
  }

  /** Plays on where it rests, and never stops anything. */
  resume(): void {
    const { phase } = this.#player.playback;
    if (phase === "paused" || phase === "resting") this.resumePause();
  }

  seekTo(seconds: number): void {
    this.#player.seek(seconds);
  }

  /** Lets go of the recording. */
  release(): void {
    this.#player.release();
  }

  stop(): void {
    this.release();
  }

  shutdown(): void {
    this.release();
  }

  isFullScreen(): boolean {
    return this.#endFullScreen !== undefined;
  }

  fullscreen(): void {
    if (this.isFullScreen()) this.lockToPortrait();
    else this.lockToLandscape();
  }

  lockToLandscape(): void {
    this.#endFullScreen ??= openFullScreen(this.#box!, () => this.lockToPortrait());
    this.setState({ isFullScreen: true });
  }

  lockToPortrait(): void {
    this.#endFullScreen?.();
    this.#endFullScreen = undefined;
    this.setState({ isFullScreen: false });
  }

  getCurrentPlaybackTime(): number | undefined {
    return this.mediaInfo().playInfo.currentPlaybackTime;
  }

  getCurrentPlaybackState(): number | undefined {
    return this.mediaInfo().playInfo.playbackState;
  }

  /** Empty before the first sound and after the end. */
  mediaInfo(): { playInfo: Partial<PlaybackInfo> } {
    const { phase, position, duration } = this.#player.playback;
    if (duration === 0) return { playInfo: {} };
    const state = phase === "playing" ? playbackState.PLAYING : playbackState.PAUSED;
    return { playInfo: { currentPlaybackTime: position, duration, playbackState: state } };
  }

  #follow(playback: Playback): void {
    const before = this.#phase;
    const { phase } = playback;
    this.#phase = phase;
    this.setState({ playback });
    if (phase === before) return;
    const { onLoad, onPlayEnd, onResumePause } = this.props;
    if (phase === "ended") onPlayEnd?.(true);
    else if (phase === "playing" && before === "paused") onResumePause?.({ playbackState: playbackState.PLAYING });
    else if (phase === "playing") onLoad?.(true);
    else if (isAsked(before) && !isAsked(phase)) onResumePause?.({ playbackState: playbackState.PAUSED });
  }

  /** Phones silence a video when the adviser leaves the app. */
  #onAppActive(): void {
    if (this.#phase === "paused" && this.#isInFront()) this.#player.play();
  }

  /** Nobody watches what lies beneath another screen. */
  #onNavigatorEvent({ id }: NavigatorEvent): void {
    // A full screen would cover what a message opens.
    if (id === "willDisappear") this.lockToPortrait();
    if (id === "didDisappear") {
      if (isAsked(this.#phase)) this.#goOn = () => this.resume();
      this.pause();
    }
    if (id === "didAppear") {
      this.#goOn();
      this.#goOn = () => {};
    }
  }

  #isInFront(): boolean {
    return this.props.navigator?.isInFront() ?? true;
  }

  #onOrientationChange(now: Orientation): void {
    this.props.onOrientationChange?.(now);
    if (now === "LANDSCAPE") this.#enterLandscape();
    else this.lockToPortrait();
  }

  #enterLandscape(): void {
    const { type, forcePortrait } = this.props;
    if (type === "VIDEO" && !forcePortrait && this.#isInFront()) this.lockToLandscape();
  }

  readonly #takeBox = (box: HTMLDialogElement | null): void => void (this.#box = box);
  readonly #takeScreen = (screen: HTMLElement | null): void => screen?.append(this.#player.element);
  readonly #toggle = (): void => this.resumePause();

  /** A video tells its size as soon as it is known. */
  #shape(): number | undefined {
    const { videoWidth, videoHeight } = this.#player.element;
    return videoHeight ? videoWidth / videoHeight : undefined;
  }

  /** Where a course's video is taller than wide, the player takes its shape. */
  #isUpright(): boolean {
    return this.props.subType !== undefined && (this.#shape() ?? 1) < 1;
  }

  #controls() {
    const { type, subType, url, disable, avatar, canNext, canPrevious, next, previous } = this.props;
    const { playback, isFullScreen } = this.state;
    const common = { player: this.#player, playback, onToggle: this.#toggle };
    if (type === "AUDIO") {
      const { Controls } = audioLooks[subType ?? "plain"];
      return <Controls {...common} {...{ avatar, canNext, canPrevious, next, previous }} />;
    }
    const isCovered = playback.phase !== "playing" && playback.phase !== "paused" && (this.#shape() || !subType);
    return (
      <>
        {isCovered && <RemotePicture className={styles.avatar} uri={avatar} />}
        <VideoControls
          {...common}
          canStart={Boolean(url) && !disable}
          isUpright={this.#isUpright()}
          isFullScreen={isFullScreen}
          onFullScreen={() => this.fullscreen()}
        />
      </>
    );
  }

  override render() {
    const { type, subType, width, height, left, top } = this.props;
    const videoStyle = this.#isUpright() ? styles.fitted : "";
    const lengths = { "--width": px(width), "--height": px(height), "--left": px(left), "--top": px(top), "--shape": this.#shape() };
    return (
      <dialog
        ref={this.#takeBox}
        open
        tabIndex={-1}
        className={`${styles.player} ${type === "AUDIO" ? audioLooks[subType ?? "plain"].style : videoStyle}`}
        style={lengths as CSSProperties}
        aria-label="播放器"
      >
        <div className={styles.stage}>
          <div ref={this.#takeScreen} className={styles.screen} hidden={type === "AUDIO"} />
          {this.#controls()}
          {this.state.playback.isWaiting && <LoadingView isVisible size={20} style={{ position: "absolute" }} />}
        </div>
      </dialog>
    );
  }
}

import { Component, type CSSProperties } from "react";
import { RemotePicture } from "@/components/Image/RemotePicture";
import { LoadingView } from "@/components/LoadingView/LoadingView";
import { appState } from "@/native/appState";
import type { Unsubscribe } from "@/native/createSignal";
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
  /** The layout: a page of its own for "service-detail", otherwise that of a course. */
  subType?: "service-detail";
  /** A web address, or the path of a downloaded file. */
  url?: string;
  /**
   * The recording's web address. As long as it stays the same, a new `url`, for example after a download, doesn't
   * interrupt the playback. The new `url` is used from the next start.
   */
  originalUrl?: string;
  /** The picture that covers a video until it plays, and the background of an audio's controls. */
  avatar?: string;
  /** The position to start from, in milliseconds. */
  lastDuration?: number | null;
  /** Doesn't start automatically. */
  defaultPause?: boolean;
  /** Doesn't open the full screen when the phone is turned. */
  forcePortrait?: boolean;
  /** Playback can't be started. */
  disable?: boolean;
  width?: number;
  height?: number;
  left?: number;
  top?: number;
  /** The navigator of the screen that holds the player. Playback pauses while this screen is covered. */
  navigator?: Pick<Navigator, "isInFront" | "onEvent">;
  canNext?: boolean;
  canPrevious?: boolean;
  next?: () => void;
  previous?: () => void;
  /** Called when playback starts, but not when it continues after a pause. */
  onLoad?: (isLoaded: true) => void;
  onPlayEnd?: (hasEnded: true) => void;
  /** Called when playback stops before the end, or continues after a pause. */
  onResumePause?: (info: { playbackState: number }) => void;
  onOrientationChange?: (orientation: Orientation) => void;
}

/** The times are in seconds. */
export interface PlaybackInfo {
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
const isActive = (phase: Phase) => phase === "starting" || phase === "playing";

/** Plays the videos and audio recordings of courses, products and customers. */
export class MediaPlayer extends Component<MediaPlayerProps, State> {
  override state: State = { playback: silence, isFullScreen: false };

  readonly #player = new SoundPlayer((playback) => this.#onPlayback(playback));
  #stops: (Unsubscribe | undefined)[] = [];
  #phase: Phase = "resting";
  #dialog: HTMLDialogElement | null = null;
  #endFullScreen?: () => void;
  /** Continues what was interrupted, once no other screen covers the player. */
  #continueInFront = (): void => {};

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

  /** Starts at `seek`, in milliseconds. While another screen covers the player, the start is delayed. */
  start(seek?: number | null): void {
    const { url, disable } = this.props;
    if (!url || disable) return;
    if (this.#isInFront()) this.#player.start(mediaAddress(url), (Number(seek) || 0) / 1000);
    else this.#continueInFront = () => this.start(seek);
  }

  pause(): void {
    this.#player.pause();
  }

  /** Pauses or continues. A recording that has ended starts again. After a failure, playback continues where it broke off. */
  resumePause(): void {
    const { phase, position } = this.#player.playback;
    if (phase === "playing") this.pause();
    else if (phase === "paused") this.#player.play();
    else if (phase !== "starting") this.start(position * 1000);
  }

  /** Plays if it is paused or hasn't started yet. Unlike `resumePause`, it never pauses. */
  resume(): void {
    const { phase } = this.#player.playback;
    if (phase === "paused" || phase === "resting") this.resumePause();
  }

  seekTo(seconds: number): void {
    this.#player.seek(seconds);
  }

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
    this.#endFullScreen ??= openFullScreen(this.#dialog!, () => this.lockToPortrait());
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

  /** Returns an empty `playInfo` until the duration is known, and after the end. */
  mediaInfo(): { playInfo: Partial<PlaybackInfo> } {
    const { phase, position, duration } = this.#player.playback;
    if (duration === 0) return { playInfo: {} };
    const state = phase === "playing" ? playbackState.PLAYING : playbackState.PAUSED;
    return { playInfo: { currentPlaybackTime: position, duration, playbackState: state } };
  }

  #onPlayback(playback: Playback): void {
    const before = this.#phase;
    const { phase } = playback;
    this.#phase = phase;
    this.setState({ playback });
    if (phase === before) return;
    const { onLoad, onPlayEnd, onResumePause } = this.props;
    if (phase === "ended") onPlayEnd?.(true);
    else if (phase === "playing" && before === "paused") onResumePause?.({ playbackState: playbackState.PLAYING });
    else if (phase === "playing") onLoad?.(true);
    else if (isActive(before) && !isActive(phase)) onResumePause?.({ playbackState: playbackState.PAUSED });
  }

  /** Continues the playback when the adviser returns to the app, because phones pause videos in the background. */
  #onAppActive(): void {
    if (this.#phase === "paused" && this.#isInFront()) this.#player.play();
  }

  /** Pauses while another screen covers the player. */
  #onNavigatorEvent({ id }: NavigatorEvent): void {
    // Ends the full-screen mode, which would cover the new screen. A screen can also open during a video, for example from a notification.
    if (id === "willDisappear") this.lockToPortrait();
    if (id === "didDisappear") {
      if (isActive(this.#phase)) this.#continueInFront = () => this.resume();
      this.pause();
    }
    if (id === "didAppear") {
      this.#continueInFront();
      this.#continueInFront = () => {};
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

  readonly #setDialog = (box: HTMLDialogElement | null): void => void (this.#dialog = box);
  readonly #attachVideo = (screen: HTMLElement | null): void => screen?.append(this.#player.element);
  readonly #toggle = (): void => this.resumePause();

  /** Width divided by height, once the video's size is known. */
  #shape(): number | undefined {
    const { videoWidth, videoHeight } = this.#player.element;
    return videoHeight ? videoWidth / videoHeight : undefined;
  }

  /** True on a "service-detail" page if the video is taller than wide. The player then takes the shape of the video. */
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
        ref={this.#setDialog}
        open
        tabIndex={-1}
        className={`${styles.player} ${type === "AUDIO" ? audioLooks[subType ?? "plain"].style : videoStyle}`}
        style={lengths as CSSProperties}
        aria-label="播放器"
      >
        <div className={styles.stage}>
          <div ref={this.#attachVideo} className={styles.screen} hidden={type === "AUDIO"} />
          {this.#controls()}
          {this.state.playback.isWaiting && <LoadingView isVisible size={20} style={{ position: "absolute" }} />}
        </div>
      </dialog>
    );
  }
}

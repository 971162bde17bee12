import { asArray } from "@/common/asArray";
import { isSameId } from "@/common/isSameId";
import { asString } from "@/common/outsideValues";
import { appState } from "@/native/appState";
import { createSignal, type Unsubscribe } from "@/native/createSignal";
import { silence, SoundPlayer, type Playback } from "@/native/SoundPlayer";
import type { Navigator } from "@/navigation/Navigator";
import type { EducationCourse } from "@/net/records/EducationCourse";
import { mediaAddress } from "@/storage/downloads/mediaAddress";

/** A page that controls the audio. */
interface Page {
  navigator?: Pick<Navigator, "isInFront">;
  /** Called when the audio has ended. */
  onEnd: () => void;
  /** True if the page below continues the audio after this one has closed. */
  backContinue?: boolean;
}

/** The parameters that a topic passes to the page of one of its items, so that both control the same audio. */
export interface ItemPlayback {
  audio: EducationAudio;
  /** True if playback starts without a tap. */
  autoPlay: boolean;
  backContinue: boolean;
}

/**
 * The audio player that a topic shares with the pages of its items. Playback continues at the same position when the adviser
 * opens or closes such a page.
 */
export class EducationAudio {
  /** The item in the player, if there is one. */
  course?: EducationCourse;
  playback: Playback = silence;
  readonly sound = new SoundPlayer((playback) => this.#report(playback));
  readonly #pages: Page[] = [];
  readonly #changed = createSignal();

  /** True also while the audio is loading before it starts. */
  get isPlaying(): boolean {
    return this.playback.phase === "playing" || this.playback.phase === "starting";
  }

  /** Replaces the current audio. Keeps the position if `course` is already in the player. */
  load(course: EducationCourse, autoPlay: boolean): void {
    if (!isSameId(course.id, this.course?.id)) this.sound.release();
    this.course = course;
    if (autoPlay) this.play();
    this.#changed.emit();
  }

  /** Continues after a pause or a failure. After the end, starts from the beginning. */
  play(): void {
    const address = asString(asArray(this.course?.audios)[0]?.fullUrl);
    if (this.playback.phase === "paused") this.sound.play();
    else if (address && !this.isPlaying) this.sound.start(mediaAddress(address), this.playback.position);
  }

  pause(): void {
    this.sound.pause();
  }

  /** Stops and unloads the audio. */
  clear(): void {
    if (!this.course) return;
    this.course = undefined;
    this.sound.release();
  }

  /**
   * Call this before an item's page opens. If the current audio is that item, it pauses until the page has loaded. Otherwise
   * it is unloaded.
   */
  prepareItemPage({ id, type }: EducationCourse): ItemPlayback {
    const isAudio = type === "AUDIO";
    const itemPlayback = { audio: this, autoPlay: isAudio && this.isPlaying, backContinue: isAudio && isSameId(id, this.course?.id) };
    if (itemPlayback.backContinue) this.pause();
    else this.clear();
    return itemPlayback;
  }

  /**
   * Attaches a page. When the audio ends, `onEnd` of the newest page is called. Returns a function that detaches the page, and
   * closes the player if no other page is attached.
   */
  attachPage(page: Page): Unsubscribe {
    this.#pages.push(page);
    const stopWatching = appState.onChange((state) => state === "active" && this.#resume(page));
    return () => {
      stopWatching();
      this.#pages.splice(this.#pages.indexOf(page), 1);
      if (!page.backContinue) this.clear();
      if (this.#pages.length === 0) this.sound.close();
    };
  }

  readonly subscribe = this.#changed.subscribe;

  /** Continues the audio, which phones pause when the adviser leaves the app. */
  #resume({ navigator }: Page): void {
    if (this.playback.phase === "paused" && navigator?.isInFront()) this.sound.play();
  }

  #report(playback: Playback): void {
    const { phase } = this.playback;
    this.playback = playback;
    this.#changed.emit();
    if (playback.phase === "ended" && phase !== "ended") this.#pages.at(-1)?.onEnd();
  }
}

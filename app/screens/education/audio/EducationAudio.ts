import { asArray } from "@/common/asArray";
import { asString } from "@/common/asString";
import { isSameId } from "@/common/isSameId";
import { appState } from "@/native/appState";
import { createSignal, type Unsubscribe } from "@/native/createSignal";
import { silence, SoundPlayer, type Playback } from "@/native/SoundPlayer";
import type { Navigator } from "@/navigation/Navigator";
import type { EducationCourse } from "@/net/records/EducationCourse";
import { mediaAddress } from "@/storage/downloads/mediaAddress";

/** A page that shows what is heard. */
interface Page {
  navigator?: Pick<Navigator, "isInFront">;
  /** It has come to its end. */
  onEnd: () => void;
  /** The page beneath goes on with what this one has come to. */
  backContinue?: boolean;
}

/** How an item's page begins that is opened from its topic, and whether the topic goes on with what it has come to. */
export interface ItemPlayback {
  audio: EducationAudio;
  /** It begins without a tap. */
  autoPlay: boolean;
  backContinue: boolean;
}

/** The talk that a topic's float player and the talk's own page both show. It passes between them as it is, so that not a word is lost. */
export class EducationAudio {
  /** Missing while there is nothing to hear. */
  course?: EducationCourse;
  playback: Playback = silence;
  readonly sound = new SoundPlayer((playback) => this.#report(playback));
  readonly #pages: Page[] = [];
  readonly #changed = createSignal();

  /** It plays, or will as soon as it has come. */
  get isPlaying(): boolean {
    return this.playback.phase === "playing" || this.playback.phase === "starting";
  }

  /** Puts a talk in the place of the one before; the same one keeps its place. */
  load(course: EducationCourse, autoPlay: boolean): void {
    if (!isSameId(course.id, this.course?.id)) this.sound.release();
    this.course = course;
    if (autoPlay) this.play();
    this.#changed.emit();
  }

  /** Goes on where it rests or broke off; what has ended begins anew. */
  play(): void {
    const address = asString(asArray(this.course?.audios)[0]?.fullUrl);
    if (this.playback.phase === "paused") this.sound.play();
    else if (address && !this.isPlaying) this.sound.start(mediaAddress(address), this.playback.position);
  }

  pause(): void {
    this.sound.pause();
  }

  /** Lets go of the talk. */
  clear(): void {
    if (!this.course) return;
    this.course = undefined;
    this.sound.release();
  }

  /** An item's page opens above the topic. What it goes on with rests until it has its record. */
  prepareItemPage({ id, type }: EducationCourse): ItemPlayback {
    const isAudio = type === "AUDIO";
    const passage = { audio: this, autoPlay: isAudio && this.isPlaying, backContinue: isAudio && isSameId(id, this.course?.id) };
    if (passage.backContinue) this.pause();
    else this.clear();
    return passage;
  }

  /** Calls `onEnd` of the page attached last when the talk ends. The sound stops with the last page. */
  attachPage(page: Page): Unsubscribe {
    this.#pages.push(page);
    const stopWatching = appState.onChange((state) => state === "active" && this.#returnedTo(page));
    return () => {
      stopWatching();
      this.#pages.splice(this.#pages.indexOf(page), 1);
      if (!page.backContinue) this.clear();
      if (this.#pages.length === 0) this.sound.close();
    };
  }

  readonly subscribe = this.#changed.subscribe;

  /** Phones silence what plays when the adviser leaves the app. */
  #returnedTo({ navigator }: Page): void {
    if (this.playback.phase === "paused" && navigator?.isInFront()) this.sound.play();
  }

  #report(playback: Playback): void {
    const { phase } = this.playback;
    this.playback = playback;
    this.#changed.emit();
    if (playback.phase === "ended" && phase !== "ended") this.#pages.at(-1)?.onEnd();
  }
}

import { files } from "./files/files";

/** "resting": not started, or the browser requires a tap first. "starting": started, but nothing can be heard yet. */
export type Phase = "resting" | "starting" | "playing" | "paused" | "ended" | "failed";

/** The state of a player. Times are in seconds. */
export interface Playback {
  phase: Phase;
  /** The current position or, after a failure, the one at which playback has stopped. */
  position: number;
  /** 0 while it is unknown, and after the recording has ended. */
  duration: number;
  /** Whether playback waits for more data. */
  isWaiting: boolean;
}

export const silence: Playback = { phase: "resting", position: 0, duration: 0, isWaiting: false };
const mediaEvents = ["play", "playing", "waiting", "pause", "loadedmetadata", "durationchange", "timeupdate", "ended", "error"];

/** The element that was started last. Starting another one pauses it. */
let activeElement: HTMLMediaElement | undefined;

/** The elements of closed players. Later players reuse them, because an iPhone requires a tap before each new element may play. */
const spareElements: HTMLVideoElement[] = [];

/** Plays sounds and videos, one at a time. To show a video, add `element` to the page. */
export class SoundPlayer {
  readonly element = spareElements.pop() ?? document.createElement("video");
  readonly #listening = new AbortController();
  readonly #onReport: (playback: Playback) => void;
  #address = "";
  #hasBegun = false;
  #scrubPosition?: number;

  constructor(onReport: (playback: Playback) => void) {
    this.#onReport = onReport;
    this.element.playsInline = true;
    this.#on("playing", () => {
      this.#hasBegun = true;
    });
    this.#on("play", () => {
      if (activeElement !== this.element) activeElement?.pause();
      activeElement = this.element;
    });
    for (const event of mediaEvents) this.#on(event, () => this.#report());
  }

  #on(event: string, listener: () => void): void {
    this.element.addEventListener(event, listener, { signal: this.#listening.signal });
  }

  #report(): void {
    if (!this.#listening.signal.aborted) this.#onReport(this.playback);
  }

  get playback(): Playback {
    const { ended, currentTime, duration, readyState } = this.element;
    const phase = this.#phase();
    if (ended) return { ...silence, phase };
    return {
      phase,
      position: this.#scrubPosition ?? currentTime,
      duration: Number.isFinite(duration) ? duration : 0,
      isWaiting: phase === "starting" || (phase === "playing" && readyState < HTMLMediaElement.HAVE_FUTURE_DATA),
    };
  }

  #phase(): Phase {
    const { ended, error, paused } = this.element;
    if (error) return "failed";
    if (ended) return "ended";
    if (this.#hasBegun) return paused ? "paused" : "playing";
    return paused ? "resting" : "starting";
  }

  /** Plays a web address or a file on the phone. The current recording isn't loaded again. */
  start(address: string, from = 0): void {
    const isLoaded = address === this.#address && !this.element.error;
    this.#address = address;
    if (isLoaded) this.#playFrom(from);
    else if (address.startsWith(files.documentsDirectory)) void this.#openFile(address, from);
    else this.#open(address, from);
  }

  async #openFile(path: string, from: number): Promise<void> {
    const file = await files.open(path).catch(() => undefined);
    // If the file is missing, its path is opened instead. This fails, so the element reports the error as for any other address.
    if (this.#address === path) this.#open(file ? URL.createObjectURL(file) : path, from);
  }

  #open(source: string, from: number): void {
    this.#load(source);
    this.#playFrom(from);
  }

  #playFrom(position: number): void {
    this.element.currentTime = position;
    this.#resume();
  }

  /** Continues after a pause or a failure. After the end, starts from the beginning. */
  play(): void {
    if (this.element.error) this.start(this.#address, this.element.currentTime);
    else this.#resume();
  }

  #resume(): void {
    // A rejection isn't always an error: `play` also rejects if the player is paused or gets another recording before this one has loaded.
    this.element.play().catch(() => this.#report());
  }

  pause(): void {
    this.element.pause();
  }

  seek(position: number): void {
    this.element.currentTime = position;
    this.#report();
  }

  /** Pauses while the adviser drags the slider, which is now at this position. */
  startScrubbing(position: number): void {
    this.#scrubPosition = position;
    this.pause();
    this.#report();
  }

  /** Plays from this position, even if the player was paused before. */
  endScrubbing(position: number): void {
    this.#scrubPosition = undefined;
    // Stays just before the end, because `play` would start a finished recording from the beginning.
    const latest = this.element.duration - 0.1;
    this.seek(position > latest ? latest : position);
    this.play();
  }

  /** Sets the volume, from 0 to 1. Returns false if only the phone's buttons can change it. */
  setVolume(volume: number): boolean {
    this.element.volume = volume;
    return this.element.volume === volume;
  }

  /** Unloads the recording and stops its download. */
  release(): void {
    this.#address = "";
    this.pause();
    this.#load();
    this.element.currentTime = 0;
    this.#report();
  }

  /** Releases the player. It reports nothing afterwards. */
  close(): void {
    this.#listening.abort();
    this.release();
    this.element.volume = 1;
    spareElements.push(this.element);
  }

  #load(source?: string): void {
    URL.revokeObjectURL(this.element.src);
    this.#hasBegun = false;
    this.#scrubPosition = undefined;
    if (source) this.element.src = source;
    else this.element.removeAttribute("src");
    this.element.load();
  }
}

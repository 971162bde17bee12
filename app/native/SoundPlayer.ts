import { files } from "./files/files";

/** resting: not begun yet, which also holds where the browser wants a tap first. starting: asked for, but still silent. */
export type Phase = "resting" | "starting" | "playing" | "paused" | "ended" | "failed";

/** What a player tells while it plays and whenever something changes; times are in seconds. */
export interface Playback {
  phase: Phase;
  /** After a failure, where it broke off. */
  position: number;
  /** 0 until the player has learned it, and again at the end. */
  duration: number;
  /** It would play if the recording came quicker. */
  isWaiting: boolean;
}

export const silence: Playback = { phase: "resting", position: 0, duration: 0, isWaiting: false };
const occasions = ["play", "playing", "waiting", "pause", "loadedmetadata", "durationchange", "timeupdate", "ended", "error"];

/** Whatever begins to play silences the one before. */
let heard: HTMLMediaElement | undefined;

/** Those of closed players. A tap on an iPhone counts for the element that it has started, whatever that plays later. */
const spareElements: HTMLVideoElement[] = [];

/** Plays one recording after the other, sounds and videos. A video shows where the element is put. */
export class SoundPlayer {
  readonly element = spareElements.pop() ?? document.createElement("video");
  readonly #listening = new AbortController();
  readonly #onReport: (playback: Playback) => void;
  #address = "";
  #hasBegun = false;
  #held?: number;

  constructor(onReport: (playback: Playback) => void) {
    this.#onReport = onReport;
    this.element.playsInline = true;
    this.#on("playing", () => {
      this.#hasBegun = true;
    });
    this.#on("play", () => {
      if (heard !== this.element) heard?.pause();
      heard = this.element;
    });
    for (const occasion of occasions) this.#on(occasion, () => this.#report());
  }

  #on(occasion: string, listener: () => void): void {
    this.element.addEventListener(occasion, listener, { signal: this.#listening.signal });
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
      position: this.#held ?? currentTime,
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

  /** Plays what lies at a web address or in a file of the phone's. What it has fetched of that before, it still has. */
  start(address: string, from = 0): void {
    const isThere = address === this.#address && !this.element.error;
    this.#address = address;
    if (isThere) this.#playFrom(from);
    else if (address.startsWith(files.documentsDirectory)) void this.#openFile(address, from);
    else this.#open(address, from);
  }

  async #openFile(path: string, from: number): Promise<void> {
    const file = await files.open(path).catch(() => undefined);
    // One that has gone fails in the element, like anything else that can't be had.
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

  /** Goes on where it rests or broke off. After the end it begins anew. */
  play(): void {
    if (this.element.error) this.start(this.#address, this.element.currentTime);
    else this.#resume();
  }

  #resume(): void {
    // It also fails when the player is paused or gets another recording before this one has come.
    this.element.play().catch(() => this.#report());
  }

  pause(): void {
    this.element.pause();
  }

  seek(position: number): void {
    this.element.currentTime = position;
    this.#report();
  }

  /** Rests while the finger moves over the recording, at this second. */
  startScrubbing(position: number): void {
    this.#held = position;
    this.pause();
    this.#report();
  }

  /** Plays from there, also when it rested before. */
  endScrubbing(position: number): void {
    this.#held = undefined;
    // `play` starts again from the beginning if the recording is at its end.
    const latest = this.element.duration - 0.1;
    this.seek(position > latest ? latest : position);
    this.play();
  }

  /** Between 0 and 1. Answers false on phones that leave it to their own buttons. */
  setVolume(volume: number): boolean {
    this.element.volume = volume;
    return this.element.volume === volume;
  }

  /** Lets go of the recording, and ends its transfer. */
  release(): void {
    this.#address = "";
    this.pause();
    this.#load();
    this.element.currentTime = 0;
    this.#report();
  }

  /** Reports nothing any more. */
  close(): void {
    this.#listening.abort();
    this.release();
    this.element.volume = 1;
    spareElements.push(this.element);
  }

  #load(source?: string): void {
    URL.revokeObjectURL(this.element.src);
    this.#hasBegun = false;
    this.#held = undefined;
    if (source) this.element.src = source;
    else this.element.removeAttribute("src");
    this.element.load();
  }
}

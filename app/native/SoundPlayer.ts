/** What a player tells while it plays and whenever something changes; times are in seconds. */
export interface Playback {
  isPlaying: boolean;
  position: number;
  /** 0 until the player has learned it, and again at the end. */
  duration: number;
  /** The recording can't be had. Playing asks for it again. */
  hasFailed: boolean;
}

/** Before the first report, and after the end. */
export const silence: Playback = { isPlaying: false, position: 0, duration: 0, hasFailed: false };
const occasions = ["play", "pause", "durationchange", "timeupdate", "ended", "error"];

/** Plays a recording without showing anything. */
export class SoundPlayer {
  readonly #element = document.createElement("audio");
  #onReport: (playback: Playback) => void;

  constructor(address: string, onReport: (playback: Playback) => void) {
    this.#onReport = onReport;
    this.#element.src = address;
    for (const occasion of occasions) this.#element.addEventListener(occasion, () => this.#report());
    // Only within the page `silenceOthers` hears and finds it.
    document.body.append(this.#element);
  }

  /** After the end it begins anew. Where the browser wants a tap first, it stays silent. */
  play(): void {
    const { error, currentTime } = this.#element;
    if (error) {
      this.#element.load();
      this.#element.currentTime = currentTime;
    }
    // It also fails when the player is closed or paused before the recording has come.
    this.#element.play().catch(() => this.#report());
  }

  pause(): void {
    this.#element.pause();
  }

  seek(position: number): void {
    this.#element.currentTime = position;
    this.#report();
  }

  close(): void {
    this.#onReport = () => {};
    this.#element.pause();
    this.#element.remove();
    // Ends the transfer.
    this.#element.removeAttribute("src");
    this.#element.load();
  }

  #report(): void {
    const { paused, ended, error, currentTime, duration } = this.#element;
    if (ended) return this.#onReport(silence);
    this.#onReport({
      isPlaying: !paused && !error,
      position: currentTime,
      duration: Number.isFinite(duration) ? duration : 0,
      hasFailed: error !== null,
    });
  }
}

/** Whatever begins to play, a video too, silences the others. */
function silenceOthers({ target }: Event): void {
  for (const other of document.querySelectorAll<HTMLMediaElement>("audio, video")) if (other !== target) other.pause();
}
document.addEventListener("play", silenceOthers, true);

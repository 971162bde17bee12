import { Latest } from "@/common/Latest";
import type { EducationCourse } from "@/net/records/EducationCourse";
import type { Found } from "./findItem";

interface Host {
  showLoading(): void;
  hideLoading(): void;
  showToast(text: string, onClosed: () => void): void;
  back(): void;
  until(stop: () => void): () => void;
}

/** What a screen wants to know of one item after the other: the last one counts, and over a withdrawn one the screen closes. */
export class CourseQuestion {
  readonly #newest = new Latest<undefined>();
  readonly #host: Host;

  constructor(host: Host) {
    this.#host = host;
    host.until(() => this.#newest.forget());
  }

  /** Answers nothing when the record can't be had. Where no reply has come, `giveUp` says what follows from that. */
  async ask(find: () => Promise<Found>, giveUp: (msg: string | undefined) => void): Promise<EducationCourse | undefined> {
    this.#host.showLoading();
    const found = await this.#newest.ask(undefined, find);
    if (!found) return undefined;
    this.#host.hideLoading();
    if ("course" in found) return found.course;
    if ("isGone" in found) this.#host.showToast("内容已失效！", () => this.#host.back());
    else giveUp(found.failure);
    return undefined;
  }

  /** Nobody wants to know any more. */
  drop(): void {
    this.#newest.forget();
    this.#host.hideLoading();
  }
}

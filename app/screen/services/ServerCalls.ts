import { global } from "@/common/global";
import { LatestRequest } from "@/common/LatestRequest";
import type { ApiResult } from "@/net/call";
import { normalizeReply, type AnyReply, type ReplyData } from "@/net/normalizeReply";
import type { Lifetime } from "../Lifetime";
import type { Toasts } from "./Toasts";

type Call<Args extends unknown[], Reply> = (...args: Args) => Promise<Reply>;
/** `isLate`: the reply no longer counts, because a newer one was asked for or the screen has closed. */
type Answer<Reply> = ApiResult<NonNullable<ReplyData<Reply>>> & { isLate?: true };

interface Host {
  readonly isInFront: boolean;
  showLoading(): void;
  hideLoading(): void;
  showToast(text: string): void;
  readonly toast: Pick<Toasts, "showOnAnyScreen" | "end">;
}

/** What a screen asks the server: the loading view shows meanwhile, and only the newest reply to each call counts. */
export class ServerCalls {
  readonly #host: Host;
  readonly #lifetime: Lifetime;
  readonly #newest = new Map<unknown, LatestRequest<unknown[]>>();
  /** The error messages that have shown, by call. */
  readonly #errors = new Map<unknown, string>();
  #open = 0;

  constructor(host: Host, lifetime: Lifetime) {
    this.#host = host;
    this.#lifetime = lifetime;
  }

  async ask<Args extends unknown[], Reply extends AnyReply>(call: Call<Args, Reply>, args: Args): Promise<Answer<Reply>> {
    // The last error would look like the reply to the new attempt, and hide the loading view.
    this.#host.toast.end(this.#errors.get(call) ?? "");
    const answer = await this.#send(call, args);
    if (answer && !answer.success) this.#showError(call, answer);
    return answer ?? { success: false, isLate: true };
  }

  /** A save that failed concerns the adviser on any screen, and a query only on the one that has sent it. */
  #showError(call: unknown, { msg, unsaved }: ApiResult): void {
    const text = msg || global.NTB_SERVER_ERROR;
    this.#errors.set(call, text);
    if (this.#host.isInFront) this.#host.showToast(text);
    else if (unsaved) this.#host.toast.showOnAnyScreen(text);
  }

  /** Nothing when the reply no longer counts. A save that failed is told all the same: the adviser believes that it is done. */
  async #send<Args extends unknown[], Reply extends AnyReply>(call: Call<Args, Reply>, args: Args): Promise<Answer<Reply> | undefined> {
    const latest = this.#newest.get(call) ?? new LatestRequest();
    this.#newest.set(call, latest);
    const sending = call(...args).then((reply) => normalizeReply(reply));
    const answer = await this.whileLoading(() => latest.run(args, () => sending));
    if (answer && !this.#lifetime.isOver) return answer;
    const { unsaved, msg } = await sending;
    if (unsaved) this.#host.toast.showOnAnyScreen(msg || global.NTB_SERVER_ERROR);
    return undefined;
  }

  /** The loading view shows until all such work has ended. */
  async whileLoading<Result>(work: () => Promise<Result>): Promise<Result> {
    this.#open += 1;
    this.#host.showLoading();
    try {
      return await work();
    } finally {
      this.#open -= 1;
      if (this.#open === 0) this.#host.hideLoading();
    }
  }
}

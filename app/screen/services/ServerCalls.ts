import { global } from "@/common/global";
import { LatestRequest } from "@/common/LatestRequest";
import type { ApiResult } from "@/net/call";
import { normalizeReply, type AnyReply, type ReplyData } from "@/net/normalizeReply";
import type { Lifetime } from "../Lifetime";
import type { Toasts } from "./Toasts";

type Call<Args extends unknown[], Reply> = (...args: Args) => Promise<Reply>;
/** `isLate` is true if the reply no longer counts, because there was a newer request or the screen has closed. */
type Result<Reply> = ApiResult<NonNullable<ReplyData<Reply>>> & { isLate?: true };

interface Host {
  readonly isInFront: boolean;
  withLoadingView<Result>(work: () => Promise<Result>): Promise<Result>;
  showToast(text: string): void;
  readonly toast: Pick<Toasts, "showOnAnyScreen" | "hide">;
}

/** Sends the requests of a screen. Shows the loading view meanwhile, and accepts only the reply to the newest request of each call. */
export class ServerCalls {
  readonly #host: Host;
  readonly #lifetime: Lifetime;
  readonly #latest = new Map<unknown, LatestRequest>();
  /** The last error message of each call. */
  readonly #errors = new Map<unknown, string>();

  constructor(host: Host, lifetime: Lifetime) {
    this.#host = host;
    this.#lifetime = lifetime;
  }

  async request<Args extends unknown[], Reply extends AnyReply>(call: Call<Args, Reply>, args: Args): Promise<Result<Reply>> {
    // Hides the last error of the same call. It would look like the reply to the new attempt, and cover the loading view.
    this.#host.toast.hide(this.#errors.get(call) ?? "");
    const result = await this.#send(call, args);
    if (result && !result.success) this.#showError(call, result);
    return result ?? { success: false, isLate: true };
  }

  /** Shows the error of a save on any screen, and other errors only on the screen that has sent the request. */
  #showError(call: unknown, { msg, unsaved }: ApiResult): void {
    const text = msg || global.NTB_SERVER_ERROR;
    this.#errors.set(call, text);
    if (this.#host.isInFront) this.#host.showToast(text);
    else if (unsaved) this.#host.toast.showOnAnyScreen(text);
  }

  /**
   * Returns undefined if the reply no longer counts. An error of a save is shown even then, because otherwise the adviser
   * would believe that the data were saved.
   */
  async #send<Args extends unknown[], Reply extends AnyReply>(call: Call<Args, Reply>, args: Args): Promise<Result<Reply> | undefined> {
    const latest = this.#latest.get(call) ?? new LatestRequest();
    this.#latest.set(call, latest);
    const sending = call(...args).then((reply) => normalizeReply(reply));
    const result = await this.#host.withLoadingView(() => latest.run(() => sending));
    if (result && !this.#lifetime.isOverAndIdle) return result;
    const { unsaved, msg } = await sending;
    if (unsaved) this.#host.toast.showOnAnyScreen(msg || global.NTB_SERVER_ERROR);
    return undefined;
  }
}

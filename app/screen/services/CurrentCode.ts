import type { ApiResult } from "@/net/call";
import type { Screen } from "../Screen";
import { StartedShare } from "./StartedShare";

/** A code and the share for which it was made: visits by way of the code count for that share. */
export interface SharedCode {
  /** As a data address. */
  picture: string;
  share: StartedShare;
}

type Host = Pick<Screen, "startShare" | "askServer" | "forceUpdate" | "untilHad">;

/** The code on a screen's picture. It can be made anew, for a share of its own. */
export class CurrentCode {
  /** What the picture shows. */
  current: SharedCode | undefined;
  /** Settles once the newest code is drawn, or can't be had. */
  settled = Promise.resolve();
  readonly #host: Host;
  readonly #make: (share: StartedShare) => Promise<ApiResult<string>>;

  constructor(host: Host, make: (share: StartedShare) => Promise<ApiResult<string>>) {
    this.#host = host;
    this.#make = make;
  }

  /** The share that the picture belongs to. One without a code can be recorded, but nobody comes by it. */
  get share(): StartedShare {
    return this.current?.share ?? new StartedShare();
  }

  /** There is one that hasn't gone out yet. */
  get isFresh(): boolean {
    return this.current !== undefined && !this.current.share.isRecorded;
  }

  /** The first one comes by itself, also when it couldn't be had at once. */
  begin(): void {
    this.#host.untilHad(async () => {
      await this.refresh();
      return this.current !== undefined;
    });
  }

  /** Settles once the screen is drawn with the new code. Where there is none, the one before stays, and its share with it. */
  renew(): Promise<void> {
    this.settled = this.#renew();
    return this.settled;
  }

  /** The same for whoever can do with a fresh code that is there, or on its way. */
  refresh(): Promise<void> {
    this.settled = this.settled.then(() => (this.isFresh ? undefined : this.#renew()));
    return this.settled;
  }

  async #renew(): Promise<void> {
    const { data: code } = await this.#host.askServer(this.#request);
    if (!code) return;
    this.current = code;
    await new Promise<void>((drawn) => this.#host.forceUpdate(drawn));
  }

  /** One function for all requests: of several the newest counts. */
  readonly #request = async (): Promise<ApiResult<SharedCode>> => {
    const share = await this.#host.startShare();
    const { data: picture, ...reply } = await this.#make(share);
    return { ...reply, data: picture ? { picture, share } : undefined };
  };
}

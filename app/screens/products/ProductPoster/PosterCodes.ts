import { enumType, env } from "@/common";
import type { User } from "@/common/User";
import type { ApiResult } from "@/net/call";
import type { SharedCode } from "@/screen/services/CurrentCode";
import type { StartedShare } from "@/screen/services/StartedShare";
import type { Screen } from "@/uiKit";
import { cardFields, linkFields, MINI_PROGRAM_PAGE, miniProgramFields, type SharedProduct } from "../sharing/configuredShare";
import type { CodeTarget } from "./posterOptions";

type Host = Pick<Screen, "signedIn" | "startShare" | "askServer" | "forceUpdate">;

/** The codes that a screen's poster may carry. Each is fetched once, with a share of its own. */
export class PosterCodes {
  readonly #host: Host;
  readonly #product: SharedProduct;
  readonly #fetched = new Map<CodeTarget, SharedCode>();
  readonly #onTheWay = new Map<CodeTarget, Promise<void>>();

  constructor(host: Host, product: SharedProduct) {
    this.#host = host;
    this.#product = product;
  }

  /** The code as soon as there is one. */
  get(target: CodeTarget | undefined): SharedCode | undefined {
    return target && this.#fetched.get(target);
  }

  /** Settles once the screen is drawn with the code, or its lack has been told: then the next call tries again. */
  async fetch(target: CodeTarget | undefined): Promise<void> {
    if (!target || this.#fetched.has(target)) return;
    const fetching = this.#onTheWay.get(target) ?? this.#fetch(target).finally(() => this.#onTheWay.delete(target));
    this.#onTheWay.set(target, fetching);
    await fetching;
  }

  async #fetch(target: CodeTarget): Promise<void> {
    const { data: code } = await this.#host.askServer(async () => {
      const share = await this.#host.startShare();
      const { data: picture, ...reply } = await this.#make(target, share, this.#host.signedIn.user);
      return { ...reply, data: picture && { picture, share } };
    });
    if (!code) return;
    this.#fetched.set(target, code);
    await new Promise<void>((drawn) => this.#host.forceUpdate(drawn));
  }

  #make(target: CodeTarget, share: StartedShare, user: User): Promise<ApiResult<string>> {
    const product = this.#product;
    if (target === "card") return share.productPosterCode("pages/advisor/outer/index", cardFields(product, user));
    // In the Plexa edition products have their page on the web alone.
    if (env.isPlexa) return share.linkCode(enumType.SharePage.PRODUCTV2, linkFields(product, user));
    return share.productPosterCode(MINI_PROGRAM_PAGE, miniProgramFields(product, user));
  }
}

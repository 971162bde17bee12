import { api, global, userStorage } from "@/common";
import type { User } from "@/common/User";
import { deviceEvents } from "@/native/deviceEvents";
import type { ApiResult } from "@/net/call";
import type { MyInfo } from "@/net/calls/adviser";
import { store } from "@/store";
import { globalActions } from "@/store/globalActions";

type Known = Partial<MyInfo>;
/** Gets what the server says of the adviser: a success where only the enterprise's part is missing. */
type OnFailure = (adviser: Pick<ApiResult, "success" | "msg">) => void;

/**
 * The signed-in adviser as the business card shows them: at once what the phone knows, then what the server says,
 * and whatever is changed on the card's own screens. A screen with several cards gives them all the same holder, and
 * the server is asked once.
 */
export class CardHolder {
  #known: Known = userStorage.context ?? {};
  /** How often the server was asked, and the newest of these questions that it has answered. */
  #asked = 0;
  #answered = 0;
  /** How often the card was changed on the phone. */
  #edits = 0;
  #stops: (() => void)[] = [];
  readonly #redraws = new Set<() => void>();
  readonly #onFailure: OnFailure;

  /** A failure leaves the cards with what the phone knows, which may be out of date. */
  constructor(onFailure: OnFailure = () => {}) {
    this.#onFailure = onFailure;
  }

  readonly read = (): Known => this.#known;

  /** Follows the adviser as long as somebody watches. Answers how to stop. */
  readonly watch = (redraw: () => void): (() => void) => {
    if (this.#redraws.size === 0) this.#follow();
    this.#redraws.add(redraw);
    if (this.#asked === 0) void this.load();
    return () => {
      this.#redraws.delete(redraw);
      if (this.#redraws.size === 0) for (const stop of this.#stops) stop();
    };
  };

  /** Asks the server, and keeps on the phone what it says of the adviser, as long as that adviser is signed in. */
  async load(): Promise<void> {
    const turn = ++this.#asked;
    const edits = this.#edits;
    const [{ success, data, msg }, company] = await Promise.all([api.getMyInfo(), api.getCompanyDetail()]);
    // The reply may be older than the change.
    if (edits !== this.#edits) return this.load();
    if (turn < this.#answered) return;
    if (success) this.#answered = turn;
    const told: Known = company.success ? { companyData: company.data } : {};
    if (success && data) {
      const change = await store.dispatch(globalActions.userActions.reset({ ...data, ...told }));
      Object.assign(told, change?.data);
    }
    if (this.#redraws.size === 0) return;
    this.#change(told);
    if (!success || !company.success) this.#onFailure({ success, msg });
  }

  #follow(): void {
    const edit = (changed?: Known) => {
      this.#edits += 1;
      this.#change(changed);
    };
    this.#stops = [
      deviceEvents.on(global.UPDATE_CARD_SUCCESS_NOTIFICATION, (event) => edit((event as { newUser?: User }).newUser)),
      deviceEvents.on(global.CHANGE_CARD_STYLE_NOTIFICATION, (event) => edit({ style: (event as { cardStyle: number }).cardStyle })),
    ];
  }

  #change(told: Known = {}): void {
    this.#known = { ...this.#known, ...told };
    for (const redraw of this.#redraws) redraw();
  }
}

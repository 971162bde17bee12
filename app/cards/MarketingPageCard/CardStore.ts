import { api, global, userStorage } from "@/common";
import type { User } from "@/common/User";
import { createSignal, type Unsubscribe } from "@/native/createSignal";
import { deviceEvents } from "@/native/deviceEvents";
import type { ApiResult } from "@/net/call";
import type { MyInfo } from "@/net/calls/adviser";
import { Query } from "@/net/Query";
import { store } from "@/store";
import { globalActions } from "@/store/globalActions";

type Known = Partial<MyInfo>;
/** Called if the adviser's or the company's record couldn't be loaded. If only the company's is missing, `adviser.success` is true. */
type OnFailure = (adviser: Pick<ApiResult, "success" | "msg">) => void;

/**
 * The signed-in adviser as the business card shows them: at first the phone's copy, then the platform's record, which is kept
 * current. Several cards of a screen share one store, so that the record is loaded only once.
 */
export class CardStore {
  readonly #adviser = new Query(() => api.getMyInfo());
  readonly #company = new Query(() => api.getCompanyDetail());
  #known: Known = userStorage.context ?? {};
  /** The loaded records that `#known` contains. */
  #applied: { adviser?: MyInfo; company?: object } = {};
  #storing = Promise.resolve();
  #stops: Unsubscribe[] = [];
  readonly #changed = createSignal();
  readonly #onFailure: OnFailure;

  /** `onFailure` can warn the adviser, because the cards then keep showing the phone's copy, which may be outdated. */
  constructor(onFailure: OnFailure = () => {}) {
    this.#onFailure = onFailure;
  }

  readonly read = (): Known => this.#known;

  /** Keeps the record current while there is a subscriber. */
  readonly subscribe = (listener: () => void): Unsubscribe => {
    if (this.#changed.size === 0) this.#start();
    const unsubscribe = this.#changed.subscribe(listener);
    return () => {
      unsubscribe();
      if (this.#changed.size === 0) for (const stop of this.#stops) stop();
    };
  };

  /** Loads the record again. Resolves once it is stored on the phone. If another adviser has signed in meanwhile, it isn't stored. */
  load(): Promise<void> {
    return this.#load("reload");
  }

  #start(): void {
    const take = () => void this.#applyLoaded();
    this.#stops = [
      this.#adviser.subscribe(take),
      this.#company.subscribe(take),
      deviceEvents.on(global.UPDATE_CARD_SUCCESS_NOTIFICATION, (event) => this.#change((event as { newUser?: User }).newUser)),
      deviceEvents.on(global.CHANGE_CARD_STYLE_NOTIFICATION, (event) =>
        this.#change({ style: (event as { cardStyle: number }).cardStyle }),
      ),
    ];
    void this.#load("loadIfNeeded");
  }

  async #load(how: "loadIfNeeded" | "reload"): Promise<void> {
    const [{ error }, { error: companyError }] = await Promise.all([this.#adviser[how](), this.#company[how]()]);
    await this.#applyLoaded();
    if (this.#changed.size > 0 && (error || companyError)) this.#onFailure(error ?? { success: true });
  }

  /** Applies new records once both requests have ended, so that the adviser's and the company's data appear at the same time. */
  #applyLoaded(): Promise<void> {
    const [adviser, company] = [this.#adviser.getState(), this.#company.getState()];
    const isNew = adviser.data !== this.#applied.adviser || company.data !== this.#applied.company;
    if (isNew && !adviser.isPending && !company.isPending) this.#storing = this.#storeRecords(adviser.data, company.data);
    return this.#storing;
  }

  /** Stores each loaded record of the adviser only once, so that later changes of the phone's copy aren't overwritten. */
  async #storeRecords(adviser: MyInfo | undefined, companyData: MyInfo["companyData"]): Promise<void> {
    const isChanged = adviser !== this.#applied.adviser;
    this.#applied = { adviser, company: companyData };
    const companyChanges: Known = companyData ? { companyData } : {};
    const stored =
      adviser && (await store.dispatch(globalActions.userActions.reset({ ...(isChanged && adviser), id: adviser.id, ...companyChanges })));
    this.#change({ ...companyChanges, ...stored?.data });
  }

  #change(changes: Known = {}): void {
    this.#known = { ...this.#known, ...changes };
    this.#changed.emit();
  }
}

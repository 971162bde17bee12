import { api, type enumType, listOf, screenName } from "@/common";
import { answerOf } from "@/net/answerOf";
import type { ApiResult } from "@/net/call";
import type { ChosenService } from "@/net/records/ChosenService";
import type { Id } from "@/net/records/Id";
import type { PickedProduct } from "@/net/records/PickableProduct";
import type { Screen } from "@/uiKit";
import type { PressedService } from "../../RelatedProduct/RelatedServices";
import { attachedServices, attachedTarget, pickedOf, shownOrder } from "./attachedServices";

/** Where the services stand: how their entries are found, and what the picker is told of them. */
export interface ServicePlace {
  entries: Parameters<typeof api.getMarketingList>;
  picker: { type: (typeof enumType.type)["morningPaper" | "content"]; entityId: Id } | { type: typeof enumType.type.forwardAssist };
}

type Host = Pick<Screen, "askServer" | "follow" | "showModal" | "showToast" | "signedIn">;

const MOST = 3;

/** The services that an adviser attaches to a page before sharing it: which they are, others in their place, and where each leads. */
export class PageServices {
  /** As the server has them, also those whose own record can't be read just now. Missing until the server has told. */
  #picked?: readonly PickedProduct[];
  readonly #screen: Host;
  readonly #place: ServicePlace;
  readonly #show: (services: readonly ChosenService[]) => void;

  constructor(screen: Host, place: ServicePlace, show: (services: readonly ChosenService[]) => void) {
    this.#screen = screen;
    this.#place = place;
    this.#show = show;
  }

  /** Shows what the server has. A failure changes nothing. */
  async load(): Promise<void> {
    const before = this.#picked;
    const { data } = await this.#read();
    // What was picked meanwhile is newer.
    if (data && this.#picked === before) await this.#attach(data);
  }

  readonly #read = async (): Promise<ApiResult<PickedProduct[]>> => {
    const [query, kind] = this.#place.entries;
    const { success, data, msg } = answerOf(await api.getMarketingList({ ...query, status: "PUBLISHED", page: 0, pageSize: MOST }, kind));
    return { success, msg, data: success ? pickedOf(listOf(data?.content)) : undefined };
  };

  /** Those that show stay until the new ones have been read. */
  readonly #attach = async (picked: readonly PickedProduct[]) => {
    this.#picked = picked;
    const services = await attachedServices(picked, this.#screen.signedIn.user, (msg) => this.#screen.showToast(msg));
    if (this.#picked === picked) this.#show(services);
    return { success: true };
  };

  /** Opens the picker. What it saves replaces all that was there, so it has to begin with just that. */
  readonly pick = async (): Promise<void> => {
    const addIds = this.#picked ?? (await this.#screen.askServer(this.#read)).data;
    if (!addIds) return;
    this.#screen.showModal(screenName.LEADS_ADD_ALL_PRODUCT, {
      ...this.#place.picker,
      maxSelectCount: MOST,
      minSelectCount: 0,
      addIds,
      callback: (picked?: PickedProduct[]) => (picked ? void this.#screen.askServer(this.#attach, shownOrder(picked)) : this.#readAnew()),
    });
  };

  /** Nobody knows any more what the next picker would have to begin with. */
  #readAnew(): void {
    this.#picked = undefined;
    void this.load();
  }

  readonly open = (service: PressedService): void => {
    this.#screen.follow(attachedTarget(service, this.#screen.signedIn));
  };
}

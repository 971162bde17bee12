import { api, type enumType, listOf, screenName } from "@/common";
import { answerOf } from "@/net/answerOf";
import type { ApiResult } from "@/net/call";
import { Query } from "@/net/Query";
import type { ChosenService } from "@/net/records/ChosenService";
import type { Id } from "@/net/records/Id";
import type { PickedProduct } from "@/net/records/PickableProduct";
import type { Screen } from "@/uiKit";
import type { PressedService } from "../../RelatedProduct/RelatedServices";
import { attachedServices, attachedTarget, pickedOf } from "./attachedServices";

/** Where the services stand: how their entries are found, and what the picker is told of them. */
export interface ServicePlace {
  entries: Parameters<typeof api.getMarketingList>;
  picker: { type: (typeof enumType.type)["morningPaper" | "content"]; entityId: Id } | { type: typeof enumType.type.forwardAssist };
}

type Host = Pick<Screen, "currentData" | "follow" | "isInFront" | "showModal" | "showToast" | "signedIn" | "until">;

interface Attached {
  /** As the platform has them, also those whose own record couldn't be loaded. */
  picked: PickedProduct[];
  services: ChosenService[];
  /** Why a record couldn't be loaded. */
  failure?: { msg?: string };
}

const MOST = 3;

/** The services that an adviser attaches to a page before sharing it: which they are, others in their place, and where each leads. */
export class PageServices {
  readonly #attached = new Query(() => this.#read());
  readonly #screen: Host;
  readonly #place: ServicePlace;
  readonly #show: (services: readonly ChosenService[]) => void;
  #isFollowed = false;

  constructor(screen: Host, place: ServicePlace, show: (services: readonly ChosenService[]) => void) {
    this.#screen = screen;
    this.#place = place;
    this.#show = show;
  }

  /** Loads the services, and keeps them current until the screen closes. Called again, it reloads them. */
  async load(): Promise<void> {
    const request = this.#isFollowed ? this.#attached.reload() : this.#follow();
    const { data } = await request;
    if (data?.failure && this.#screen.isInFront) this.#screen.showToast(data.failure.msg);
  }

  #follow() {
    this.#isFollowed = true;
    const stop = this.#attached.subscribe(() => this.#attached.data && this.#show(this.#attached.data.services));
    this.#screen.until(stop);
    return this.#attached.refresh();
  }

  async #read(): Promise<ApiResult<Attached>> {
    const [query, kind] = this.#place.entries;
    const { data, ...reply } = answerOf(await api.getMarketingList({ ...query, status: "PUBLISHED", page: 0, pageSize: MOST }, kind));
    if (!reply.success) return reply;
    const picked = pickedOf(listOf(data?.content));
    let failure: Attached["failure"];
    const services = await attachedServices(picked, this.#screen.signedIn.user, (msg) => void (failure = { msg }));
    return { ...reply, data: { picked, services, failure } };
  }

  /** Opens the picker. What it saves replaces all that was there, so it begins with the platform's current list. */
  readonly pick = async (): Promise<void> => {
    const attached = await this.#screen.currentData(this.#attached);
    if (!attached) return;
    this.#screen.showModal(screenName.LEADS_ADD_ALL_PRODUCT, {
      ...this.#place.picker,
      maxSelectCount: MOST,
      minSelectCount: 0,
      addIds: attached.picked,
    });
  };

  readonly open = (service: PressedService): void => {
    this.#screen.follow(attachedTarget(service, this.#screen.signedIn));
  };
}

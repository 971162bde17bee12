import { api, type enumType, asArray, screenName } from "@/common";
import type { ApiResult } from "@/net/call";
import { normalizeReply, isReplyLost } from "@/net/normalizeReply";
import { Query } from "@/net/Query";
import type { ChosenService } from "@/net/records/ChosenService";
import type { Id } from "@/net/records/Id";
import type { PickedProduct } from "@/net/records/PickableProduct";
import { dependsOn } from "@/net/sourceCalls";
import type { Screen } from "@/uiKit";
import type { PressedService } from "../../RelatedProduct/RelatedServices";
import { attachedServices, attachedTarget, pickedOf } from "./attachedServices";

/**
 * The page to which the services belong. `entries` is the query that loads them, `picker` the parameters of the screen that
 * replaces them.
 */
export interface ServicePlace {
  entries: Parameters<typeof api.getMarketingList>;
  picker: { type: (typeof enumType.type)["morningPaper" | "content"]; entityId: Id } | { type: typeof enumType.type.forwardAssist };
}

type Host = Pick<Screen, "loadCurrentData" | "openTarget" | "showErrorToast" | "showModal" | "signedIn" | "onUnmount">;

interface Attached {
  /** All attached services, including those whose own record couldn't be loaded. */
  picked: PickedProduct[];
  services: ChosenService[];
  /** The failed reply, if the record of a service couldn't be loaded. */
  failure?: ApiResult;
}

const MAX_SERVICES = 3;

/** The services that an adviser attaches to a page before sharing it. Loads them, opens them, and opens the picker to replace them. */
export class PageServices {
  readonly #attached = new Query(() => this.#read());
  readonly #screen: Host;
  readonly #place: ServicePlace;
  readonly #show: (services: readonly ChosenService[]) => void;

  constructor(screen: Host, place: ServicePlace, show: (services: readonly ChosenService[]) => void) {
    this.#screen = screen;
    this.#place = place;
    this.#show = show;
  }

  /** Loads the services, and keeps them current until the screen closes. */
  async load(): Promise<void> {
    this.#screen.onUnmount(this.#attached.subscribe(() => this.#update()));
    const { data, error } = await this.#attached.loadIfNeeded();
    const failure = (data ?? error?.data)?.failure;
    if (failure) this.#screen.showErrorToast(failure.msg);
  }

  /** Loads the services again without showing an error. */
  reload(): void {
    void this.#attached.reload();
  }

  #update(): void {
    const { data, error } = this.#attached.getState();
    if (data) this.#show(data.services);
    // After a failure, the services are only shown if some records have loaded. Otherwise the page would look as if nothing were attached.
    else if (error?.data?.services.some(({ entry }) => entry?.entity)) this.#show(error.data.services);
  }

  async #read(): Promise<ApiResult<Attached>> {
    dependsOn("getProductPage", "getProductRecommandDetail");
    const [query, kind] = this.#place.entries;
    const { data, ...reply } = normalizeReply(
      await api.getMarketingList({ ...query, status: "PUBLISHED", page: 0, pageSize: MAX_SERVICES }, kind),
    );
    if (!reply.success) return reply;
    const picked = pickedOf(asArray(data?.content));
    const failures: ApiResult[] = [];
    const services = await attachedServices(picked, this.#screen.signedIn.user, (failure) => failures.push(failure));
    // If the server refuses a record, the service was withdrawn. If a reply is lost, the whole request counts as failed, and is retried.
    const lost = failures.find(isReplyLost);
    return { ...(lost ?? reply), data: { picked, services, failure: lost ?? failures[0] } };
  }

  /** Opens the picker. The chosen services replace the whole list, so the picker must start with the platform's current list. */
  readonly pick = async (): Promise<void> => {
    const attached = await this.#screen.loadCurrentData(this.#attached);
    if (!attached) return;
    const { picked, services } = attached;
    this.#screen.showModal(screenName.LEADS_ADD_ALL_PRODUCT, {
      ...this.#place.picker,
      maxSelectCount: MAX_SERVICES,
      minSelectCount: 0,
      addIds: picked.map((product, index) => {
        const { entry } = services[index] ?? {};
        const name = entry?.realm === "INS" ? entry.entity?.productName : entry?.entity?.name;
        return { ...product, name, isWithdrawn: !entry?.entity };
      }),
    });
  };

  readonly open = (service: PressedService): void => {
    this.#screen.openTarget(attachedTarget(service, this.#screen.signedIn));
  };
}

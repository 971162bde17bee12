import { api, enumType } from "@/common";
import { byCode } from "@/common/enumType/byCode";
import type { ProductFamily } from "@/common/enumType/products";
import type { Realm } from "@/common/enumType/realms";
import type { SignedIn, User } from "@/common/User";
import { affairsTarget, classicTarget, configuredTarget, namedInsuranceTarget } from "@/links/productTarget";
import type { ScreenToOpen } from "@/navigation/Navigator";
import type { ApiResult } from "@/net/call";
import { normalizeReply, type AnyReply } from "@/net/normalizeReply";
import type { ChosenService } from "@/net/records/ChosenService";
import type { Id } from "@/net/records/Id";
import type { OwnerEntry } from "@/net/records/OwnerEntry";
import type { PickedProduct } from "@/net/records/PickableProduct";
import type { PressedService } from "../../RelatedProduct/RelatedServices";

const { INVEST_SERVICE, TRANSACTION_SERVICE, INS_SERVICE, INVEST_SERVICE_NEW } = enumType.productFirstProperty;

/** The fields of an entry that identify its service. An entry that hasn't been saved has only these. */
type ServiceEntry = Pick<OwnerEntry, "entity" | "realmVersion">;

/** The realm of a product's entry, by the product's family. */
const realms = byCode<Record<ProductFamily, Realm>>({
  [INVEST_SERVICE]: "PRODUCT",
  [INVEST_SERVICE_NEW]: "PRODUCT",
  [TRANSACTION_SERVICE]: "LM",
  [INS_SERVICE]: "INS",
});

/** Returns the entry for a product. Both families of investments have the same realm, and differ in `realmVersion`. */
export function entryOf({ id, firstProperty }: PickedProduct): ServiceEntry {
  const entity = { realm: realms[firstProperty] ?? "PRODUCT", entityId: id };
  return firstProperty === INVEST_SERVICE_NEW ? { entity, realmVersion: "PRODUCT_V1" } : { entity };
}

function familyOf({ entity, realmVersion }: ServiceEntry): number {
  if (entity.realm === "LM") return TRANSACTION_SERVICE;
  if (entity.realm === "INS") return INS_SERVICE;
  return entity.realm === "PRODUCT" && realmVersion === "PRODUCT_V1" ? INVEST_SERVICE_NEW : INVEST_SERVICE;
}

/** Returns the recommended products in the form that the picker takes. */
export const pickedOf = (entries: readonly ServiceEntry[]): PickedProduct[] =>
  entries.flatMap((entry) => (entry.entity?.entityId ? [{ id: entry.entity.entityId, firstProperty: familyOf(entry) }] : []));

/** Loads the products' records in parallel. If one can't be loaded, its entry stays empty, and `onFailure` is called with the reply. */
export function attachedServices(
  picked: readonly PickedProduct[],
  user: User,
  onFailure: (reply: ApiResult) => void,
): Promise<ChosenService[]> {
  return Promise.all(
    picked.map(async (product) => {
      const reply = await recordOf(product, user);
      if (!reply.success) onFailure(reply);
      return { entry: { realm: realms[product.firstProperty], entity: reply.success ? reply.data : undefined } } as ChosenService;
    }),
  );
}

async function recordOf({ id, firstProperty }: PickedProduct, { entId, id: userId }: User): Promise<ApiResult> {
  const calls: Readonly<Record<number, (id: Id) => Promise<AnyReply>>> = {
    [TRANSACTION_SERVICE]: () => api.getBusinessProductDetail({ id, entId, userId }),
    [INS_SERVICE]: () => api.getInsProductDetail({ productId: id, entId, onSale: true }),
    [INVEST_SERVICE_NEW]: () => api.getProductRecommandDetail({ no: String(id) }),
  };
  return normalizeReply(await (calls[firstProperty]?.(id) ?? api.getProductPage({ id })));
}

/** Returns the screen for a service that was pressed on the page. */
export function attachedTarget(service: PressedService, context: SignedIn): ScreenToOpen {
  if (service.type === "LM") return affairsTarget(service, context);
  if (service.type === "INS") return namedInsuranceTarget(service, context);
  return service.firstProperty === INVEST_SERVICE_NEW ? configuredTarget(service, context) : classicTarget(service, context);
}

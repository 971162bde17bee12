import { asId, asNumber, asString } from "@/common/outsideValues";
import type { SignedIn } from "@/common/User";
import { productTarget } from "@/links/productTarget";
import type { ScreenToOpen } from "@/navigation/Navigator";
import type { Id } from "@/net/records/Id";
import type { Service } from "@/net/records/Service";
import type { ShortVideo } from "@/net/records/ShortVideo";

/** The record of a video, or a message from its page, whose fields can have any type. */
type Attached = { [Field in keyof ShortVideo]?: unknown };

export const attachedId = ({ productId, productNo }: Attached): Id | undefined => asId(productId || productNo);

/** Returns the screen of a video's product. */
export function videoProductTarget(product: Attached, context: SignedIn): ScreenToOpen | undefined {
  const id = attachedId(product);
  if (id === undefined) return undefined;
  const name = asString(product.name) ?? asString(product.productName) ?? "";
  // Each kind of product has its own fields for the id and the name.
  const service = {
    id,
    productId: id,
    no: String(id),
    name,
    productName: name,
    firstProperty: asNumber(product.firstProperty),
    property: asId(product.templateId),
    newTemplate: asNumber(product.newTemplate),
    actionType: asString(product.actionType),
    productDetailUrl: asString(product.productDetailUrl),
  };
  return productTarget(service as Service, context);
}

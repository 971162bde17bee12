import { asId, asNumber, asString } from "@/common/outsideValues";
import type { SignedIn } from "@/common/User";
import { productTarget } from "@/links/productTarget";
import type { ScreenToOpen } from "@/navigation/Navigator";
import type { Id } from "@/net/records/Id";
import type { Service } from "@/net/records/Service";
import type { ShortVideo } from "@/net/records/ShortVideo";

/** The record of a video, or a message from its page, whose fields can have any type. */
type VideoFields = { [Field in keyof ShortVideo]?: unknown };

export const attachedId = ({ productId, productNo }: VideoFields): Id | undefined => asId(productId || productNo);

/** Returns the screen of a video's product. */
export function videoProductTarget(video: VideoFields, context: SignedIn): ScreenToOpen | undefined {
  const id = attachedId(video);
  if (id === undefined) return undefined;
  const name = asString(video.name) ?? asString(video.productName) ?? "";
  // Each kind of product has its own fields for the id and the name.
  const service = {
    id,
    productId: id,
    no: String(id),
    name,
    productName: name,
    firstProperty: asNumber(video.firstProperty),
    property: asId(video.templateId),
    newTemplate: asNumber(video.newTemplate),
    actionType: asString(video.actionType),
    productDetailUrl: asString(video.productDetailUrl),
  };
  return productTarget(service as Service, context);
}

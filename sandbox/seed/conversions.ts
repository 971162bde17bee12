import { enumType } from "@/common/enumType";
import { DAY, type Calendar } from "./calendar";
import { example, firstId } from "./examples";
import type { Share } from "./shares";
import type { Visit } from "./visits";

/** A visitor has become an adviser's customer. To the other advisers the visitor is still a visitor. */
export interface Conversion {
  visitorId: number;
  customerId: number;
  adviserId: number;
  time: number;
  /** A `clueTransformType`. */
  way: number;
}

const { HANDCRAFT, REGISTER } = enumType.clueTransformType;

/** One customer has registered by way of what was shared; the other had done so long before the adviser recognised him. */
const converted = [
  { visitorId: firstId.visitor + 1, customerId: example.convertedCustomer.id, way: REGISTER },
  { visitorId: example.customersVisitor.wechatId, customerId: example.customer.id, way: HANDCRAFT },
];

/** Each on the day after the first look. */
export function seedConversions(shares: Share[], visits: Visit[], { now }: Calendar): Conversion[] {
  const adviserId = example.adviser.id;
  const own = new Set(shares.filter((share) => share.adviserId === adviserId).map(({ id }) => id));
  return converted.map((conversion) => {
    const looks = visits.filter(({ shareId, visitorId }) => own.has(shareId) && visitorId === conversion.visitorId);
    const first = Math.min(...looks.map(({ time }) => time));
    return { ...conversion, adviserId, time: Math.min(first + DAY, now) };
  });
}

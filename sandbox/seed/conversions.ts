import { enumType } from "@/common/enumType";
import { HOUR, type Calendar } from "./calendar";
import type { Customer } from "./customers";
import { example, firstId } from "./examples";
import type { Share } from "./shares";
import type { Visit } from "./visits";

/** Records that a visitor has become an adviser's customer. For other advisers the person is still a visitor. */
export interface Conversion {
  visitorId: number;
  customerId: number;
  adviserId: number;
  time: number;
  /** A value of `clueTransformType`. */
  way: number;
}

const { HANDCRAFT, REGISTER } = enumType.clueTransformType;

/**
 * The first customer has registered through a shared page. The second was a customer long before the adviser recognised the
 * visitor.
 */
const converted = [
  { visitorId: firstId.visitor + 1, customerId: example.convertedCustomer.id, way: REGISTER },
  { visitorId: example.customersVisitor.wechatId, customerId: example.customer.id, way: HANDCRAFT },
];

/** Each conversion is an hour after the visitor's first visit. */
export function seedConversions(shares: Share[], visits: Visit[], { now }: Calendar): Conversion[] {
  const adviserId = example.adviser.id;
  const own = new Set(shares.filter((share) => share.adviserId === adviserId).map(({ id }) => id));
  return converted.map((conversion) => {
    const ownVisits = visits.filter(({ shareId, visitorId }) => own.has(shareId) && visitorId === conversion.visitorId);
    const first = Math.min(...ownVisits.map(({ time }) => time));
    return { ...conversion, adviserId, time: Math.min(first + HOUR, now) };
  });
}

/** Returns the customers, with the time of the registration for those who have registered themselves. */
export function withRegistrationTimes(customers: Customer[], conversions: Conversion[]): Customer[] {
  const times = new Map(conversions.filter(({ way }) => way === REGISTER).map(({ customerId, time }) => [customerId, time]));
  return customers.map((customer) => ({ ...customer, createTime: times.get(customer.id) ?? customer.createTime }));
}

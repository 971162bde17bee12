import { enumType } from "@/common/enumType";
import type { Calendar } from "./calendar";
import type { Customer } from "./customers";
import { example, firstId } from "./examples";
import type { Product } from "./products";
import { randomOf, type Random } from "./random";

const { UNTREATED, PROCESSING, WAITING_FOR_SIGN, SIGNED, REPAYING, ENDED, APPOINT_FAIL } = enumType.invest.statusEnum;
const { KRO, BUSINESS, INSURANCE } = enumType.reservationType.reservationCategory;
const { TRANSACTION_SERVICE, INS_SERVICE } = enumType.productFirstProperty;

/** A customer's wish to buy, and what became of it. */
export interface Reservation {
  id: number;
  no: string;
  /** A value of `reservationCategory`. */
  category: number;
  /** The id in the service that handles this category: `kroId` or `id` of `otherInfo`. */
  serviceId: number;
  adviserId: number;
  customerId: number;
  productId: number;
  /** A value of `statusEnum`, whatever the category. */
  status: number;
  createTime: number;
  /** When the customer means to buy. */
  reservationDate: number;
  /** In 万元, like all amounts. */
  reservationAmount: number;
  /** Both once it is signed. */
  signDate?: number;
  signAmount?: number;
  memo?: string;
  rejectReason?: string;
}

type Wish = Omit<Reservation, "id" | "no" | "category" | "serviceId">;

export function seedReservations(customers: Customer[], products: Product[], calendar: Calendar): Reservation[] {
  const random = randomOf("reservations");
  const onSale = products.filter((product) => product.state === "on sale");
  const wishes = customers.flatMap((customer) => {
    if (customer.id === example.customer.id) return ofEveryKind(customer, onSale, calendar);
    if (customer.id === example.idleCustomer.id) return [];
    return Array.from({ length: random.int(0, 3) }, () => wishOf(customer, random.pick(onSale), random, calendar));
  });
  const families = new Map(products.map((product) => [product.id, product.family]));
  return wishes.map((wish, index) => numbered(wish, families.get(wish.productId), index));
}

function numbered(wish: Wish, family: number | undefined, index: number): Reservation {
  const id = firstId.reservation + index;
  const category = family === TRANSACTION_SERVICE ? BUSINESS : family === INS_SERVICE ? INSURANCE : KRO;
  const serviceId = (category === INSURANCE ? firstId.insuranceReservation : firstId.classicReservation) + index;
  return { ...wish, id, no: `YY${id}`, category, serviceId };
}

/** One in each state for the customer whose page shows everything, the signed ones in this month and the last. */
function ofEveryKind(customer: Customer, products: Product[], calendar: Calendar): Wish[] {
  const states = [SIGNED, UNTREATED, PROCESSING, WAITING_FOR_SIGN, REPAYING, ENDED, APPOINT_FAIL];
  const classic = states.map((status, index) => {
    const start = calendar.daysAgo(3 * index + 2);
    const signed = status >= SIGNED ? { signDate: calendar.monthsAgo(index === 0 ? 0 : index, 5), signAmount: 100 * (index + 1) } : {};
    return { ...wishFor(customer, products[index]!, status, start), reservationAmount: 100 * (index + 1), ...signed };
  });
  const insured = products.find((product) => product.family === INS_SERVICE)!;
  const arranged = products.find((product) => product.family === TRANSACTION_SERVICE)!;
  return [...classic, ...[insured, arranged].map((product, index) => wishFor(customer, product, UNTREATED, calendar.daysAgo(1 - index)))];
}

function wishFor(customer: Customer, product: Product, status: number, createTime: number): Wish {
  return {
    adviserId: customer.adviserId,
    customerId: customer.id,
    productId: product.id,
    status,
    createTime,
    reservationDate: createTime + 7 * 24 * 3_600_000,
    reservationAmount: product.price,
    ...(status === APPOINT_FAIL ? { rejectReason: "客户资金安排有变，暂不购买" } : {}),
  };
}

function wishOf(customer: Customer, product: Product, random: Random, calendar: Calendar): Wish {
  const months = random.int(0, 13);
  const signDate = calendar.monthsAgo(months, random.int(1, 28), random.int(9, 18));
  const signed = months > 0 || random.chance(0.6);
  if (!signed || customer.former) {
    const status = customer.former ? ENDED : random.pick([UNTREATED, PROCESSING, WAITING_FOR_SIGN, APPOINT_FAIL]);
    const ended = customer.former ? { signDate, signAmount: product.price } : {};
    return { ...wishFor(customer, product, status, calendar.daysAgo(random.int(0, 20))), ...ended };
  }
  const status = months > 10 ? ENDED : random.pick([SIGNED, SIGNED, REPAYING]);
  const signAmount = product.price * random.int(1, 5);
  return { ...wishFor(customer, product, status, signDate - 5 * 24 * 3_600_000), reservationAmount: signAmount, signDate, signAmount };
}

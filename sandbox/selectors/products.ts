import { enumType } from "@/common/enumType";
import type { NetValue } from "@/net/records/NetValue";
import { dayOf } from "../dates";
import { refuse } from "../platform/Refusal";
import type { State } from "../seed";
import { DAY } from "../seed/calendar";
import type { Product, ProductCategory } from "../seed/products";
import { totalOf } from "./amounts";

const { APPOINT_FAIL } = enumType.invest.statusEnum;
const [RAISING, CLOSED] = [1, 2];

/** Whether advisers and customers can still see the product. Lists keep products that are sold out. */
export const isListed = ({ state }: Product): boolean => state === "on sale" || state === "sold out";

/** Returns the listed products of a family, or of one of its categories. */
export const listedProducts = ({ products }: State, family: number, categoryId?: unknown): Product[] =>
  products.filter(
    (product) => product.family === family && isListed(product) && (categoryId === undefined || product.categoryId === Number(categoryId)),
  );

/** Returns an index in `enumType.product.status`. */
export const raiseStatusOf = ({ state }: Product): number => (state === "on sale" ? RAISING : CLOSED);

/** Finds a product by its `id`, its `no`, or the `outId` that shared links use. */
export const productBy = ({ products }: State, requestedId: unknown): Product | undefined =>
  products.find(({ id, no, outId }) => [String(id), no, outId].includes(String(requestedId)));

export const categoryOf = ({ categories }: State, { categoryId }: Product): ProductCategory =>
  categories.find(({ id }) => id === categoryId) ?? refuse("产品分类不存在");

/** Returns a value of `productType`. */
export const kindOf = (state: State, product: Product): number => product.property ?? categoryOf(state, product).property;

const reservationsOf = ({ reservations }: State, { id }: Product) =>
  reservations.filter(({ productId, status }) => productId === id && status !== APPOINT_FAIL);

/** Returns the amount that can still be reserved, in 万元. */
export const remainingAmount = (state: State, product: Product): number =>
  Math.max(0, totalOf([product.quota, ...reservationsOf(state, product).map(({ reservationAmount }) => -reservationAmount)]));

/** The largest number of investors in a private fund. */
const MAX_INVESTORS = 200;

export const remainingPlaces = (state: State, product: Product): number =>
  Math.max(0, MAX_INVESTORS - reservationsOf(state, product).length);

export const isOpenForReservations = (state: State, product: Product): boolean =>
  product.state === "on sale" && remainingAmount(state, product) >= product.price && remainingPlaces(state, product) > 0;

/**
 * Returns the net values of the last year's working days up to yesterday, oldest first. They begin near 1 and end with
 * the fund's annual return.
 */
export function netValuesOf({ id, annualReturn = 0 }: Product, now = Date.now()): NetValue[] {
  const days = Array.from({ length: 365 }, (_, index) => 365 - index).filter((ago) => ![0, 6].includes(new Date(now - ago * DAY).getDay()));
  const swing = (ago: number) => 0.012 * Math.sin(ago / 9 + id) + 0.02 * Math.sin(ago / 37 + id / 3);
  const last = days.at(-1)!;
  return days.map((ago) => {
    // Subtracting the last swing makes the last value match the annual return.
    const value = 1 + (annualReturn / 100) * (1 - (ago - last) / 365) + swing(ago) - swing(last);
    return { date: dayOf(now - ago * DAY), value: Number(value.toFixed(4)), netValueStr: value.toFixed(4) };
  });
}

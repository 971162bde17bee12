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

/** Lists show what can be bought and what has been; the rest is gone for advisers and customers. */
export const isListed = ({ state }: Product): boolean => state === "on sale" || state === "sold out";

/** Those of a family, or of one of its categories. */
export const listedProducts = ({ products }: State, family: number, categoryId?: unknown): Product[] =>
  products.filter(
    (product) => product.family === family && isListed(product) && (categoryId === undefined || product.categoryId === Number(categoryId)),
  );

/** An index into the texts of `enumType.product`. */
export const raiseStatusOf = ({ state }: Product): number => (state === "on sale" ? RAISING : CLOSED);

/** By the name that its family travels under: the id, the number or the id in shared links. */
export const productBy = ({ products }: State, named: unknown): Product | undefined =>
  products.find(({ id, no, outId }) => [String(id), no, outId].includes(String(named)));

export const categoryOf = ({ categories }: State, { categoryId }: Product): ProductCategory =>
  categories.find(({ id }) => id === categoryId) ?? refuse("产品分类不存在");

/** A value of `productType`. */
export const kindOf = (state: State, product: Product): number => product.property ?? categoryOf(state, product).property;

const reservationsOf = ({ reservations }: State, { id }: Product) =>
  reservations.filter(({ productId, status }) => productId === id && status !== APPOINT_FAIL);

/** What may still be reserved, in 万元. */
export const remainingAmount = (state: State, product: Product): number =>
  Math.max(0, totalOf([product.quota, ...reservationsOf(state, product).map(({ reservationAmount }) => -reservationAmount)]));

/** A private fund takes no more investors. */
const INVESTORS = 200;

export const remainingPlaces = (state: State, product: Product): number => Math.max(0, INVESTORS - reservationsOf(state, product).length);

export const isOpenForReservations = (state: State, product: Product): boolean =>
  product.state === "on sale" && remainingAmount(state, product) >= product.price && remainingPlaces(state, product) > 0;

/** Of the last year's working days up to yesterday, oldest first: from 1 a year ago to what the fund has earned since. */
export function netValuesOf({ id, annualReturn = 0 }: Product, now = Date.now()): NetValue[] {
  const days = Array.from({ length: 365 }, (_, index) => 365 - index).filter((ago) => ![0, 6].includes(new Date(now - ago * DAY).getDay()));
  const swing = (ago: number) => 0.012 * Math.sin(ago / 9 + id) + 0.02 * Math.sin(ago / 37 + id / 3);
  const last = days.at(-1)!;
  return days.map((ago) => {
    // The swings end where the year's return says.
    const value = 1 + (annualReturn / 100) * (1 - (ago - last) / 365) + swing(ago) - swing(last);
    return { date: dayOf(now - ago * DAY), value: Number(value.toFixed(4)), netValueStr: value.toFixed(4) };
  });
}

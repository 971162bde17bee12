import type { State } from "../seed";
import type { Product } from "../seed/products";

/** Returns the matching products that are on sale, the most reserved first. */
export function mostReserved({ products, reservations }: State, isIncluded: (product: Product) => boolean): Product[] {
  const countReservations = ({ id }: Product) => reservations.filter(({ productId }) => productId === id).length;
  return products
    .filter((product) => product.state === "on sale" && isIncluded(product))
    .toSorted((one, other) => countReservations(other) - countReservations(one));
}

import type { State } from "../seed/index";
import type { Product } from "../seed/products";

/** What of these can be bought, the most reserved first. */
export function mostReserved({ products, reservations }: State, isMeant: (product: Product) => boolean): Product[] {
  const wishes = ({ id }: Product) => reservations.filter(({ productId }) => productId === id).length;
  return products
    .filter((product) => product.state === "on sale" && isMeant(product))
    .toSorted((one, other) => wishes(other) - wishes(one));
}

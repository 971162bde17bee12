import type { State } from "../seed";
import type { OwnerEntry } from "../seed/ownerEntries";
import type { Product } from "../seed/products";
import { isListed, productBy } from "./products";

/** Returns the adviser's published recommendations with this `position`, such as "LEADS" for the business card, newest first. */
export const recommendedBy = ({ ownerEntries }: State, adviserId: number, position: string): OwnerEntry[] =>
  ownerEntries.filter((entry) => entry.adviserId === adviserId && entry.position === position && entry.status === "PUBLISHED").toReversed();

/** Finds a record for each id, in the order of the ids. Leaves out those that can't be found. */
export const findEach = <Found>(ids: readonly unknown[], find: (id: unknown) => Found | undefined): Found[] =>
  ids.flatMap((id) => find(id) ?? []);

/** Returns the products with these ids that customers can still see, of the given families or of all. */
export const shownProducts = (state: State, ids: readonly unknown[], ...families: number[]): Product[] =>
  findEach(ids, (id) => productBy(state, id)).filter(
    (product) => isListed(product) && (families.length === 0 || families.includes(product.family)),
  );

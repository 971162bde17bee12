import type { State } from "../seed";
import type { OwnerEntry } from "../seed/ownerEntries";
import type { Product } from "../seed/products";
import { isListed, productBy } from "./products";

/** What an adviser recommends in a place, the last one first. */
export const recommendedBy = ({ ownerEntries }: State, adviserId: number, position: string): OwnerEntry[] =>
  ownerEntries.filter((entry) => entry.adviserId === adviserId && entry.position === position && entry.status === "PUBLISHED").toReversed();

/** In the order asked for. What can't be found is left out. */
export const findEach = <Found>(named: readonly unknown[], find: (name: unknown) => Found | undefined): Found[] =>
  named.flatMap((name) => find(name) ?? []);

/** Those that customers can still see, of these families or of all. */
export const shownProducts = (state: State, named: readonly unknown[], ...families: number[]): Product[] =>
  findEach(named, (name) => productBy(state, name)).filter(
    (product) => isListed(product) && (families.length === 0 || families.includes(product.family)),
  );

/*
 * Merges the calls of all subjects into one flat object and derives the types for their names from
 * it. The subjects share one set of names: if two of them define the same one, the later spread
 * silently replaces the earlier. The names that changes refer to are compared with the merged
 * object during compilation, since a single subject can't know the calls of the others.
 */
import { account } from "./calls/account";
import { activities } from "./calls/activities";
import { adviser } from "./calls/adviser";
import { affairs } from "./calls/affairs";
import { articles } from "./calls/articles";
import { assetPlans } from "./calls/assetPlans";
import { attachments } from "./calls/attachments";
import { bankCards } from "./calls/bankCards";
import { businessCard } from "./calls/businessCard";
import { calendar } from "./calls/calendar";
import { clues } from "./calls/clues";
import { college } from "./calls/college";
import { communication } from "./calls/communication";
import { configuration } from "./calls/configuration";
import { configuredProducts } from "./calls/configuredProducts";
import { cooperation } from "./calls/cooperation";
import { customers } from "./calls/customers";
import { disclosures } from "./calls/disclosures";
import { education } from "./calls/education";
import { enterprise } from "./calls/enterprise";
import { fees } from "./calls/fees";
import { growthBoards } from "./calls/growthBoards";
import { headline } from "./calls/headline";
import { im } from "./calls/im";
import { insurance } from "./calls/insurance";
import { liveShows } from "./calls/liveShows";
import { messages } from "./calls/messages";
import { moments } from "./calls/moments";
import { ownerEntries } from "./calls/ownerEntries";
import { performance } from "./calls/performance";
import { posters } from "./calls/posters";
import { products } from "./calls/products";
import { reservations } from "./calls/reservations";
import { search } from "./calls/search";
import { shares } from "./calls/shares";
import { statistics } from "./calls/statistics";
import { team } from "./calls/team";
import { visitors } from "./calls/visitors";
import { wealth } from "./calls/wealth";

/** Every server call by name. A new subject gets a file of its own in `calls/` and a line here. */
export const catalogue = {
  ...account,
  ...activities,
  ...adviser,
  ...affairs,
  ...articles,
  ...assetPlans,
  ...attachments,
  ...bankCards,
  ...businessCard,
  ...calendar,
  ...clues,
  ...college,
  ...communication,
  ...configuration,
  ...configuredProducts,
  ...cooperation,
  ...customers,
  ...disclosures,
  ...education,
  ...enterprise,
  ...fees,
  ...growthBoards,
  ...headline,
  ...im,
  ...insurance,
  ...liveShows,
  ...messages,
  ...moments,
  ...ownerEntries,
  ...performance,
  ...posters,
  ...products,
  ...reservations,
  ...search,
  ...shares,
  ...statistics,
  ...team,
  ...visitors,
  ...wealth,
};

/**
 * The type follows the merged object, so a call that is added, renamed or removed in its subject
 * needs no second entry here.
 */
export type CallName = keyof typeof catalogue;

/**
 * Returns its argument unchanged and exists only for its constraint. `ChangedCall` collects the
 * names from the `changes` of every entry into one union, where entries without `changes` add
 * nothing. If one of them were "getMyTeem", the union would no longer fit `CallName` and the
 * compiler would stop at `ChangedCall`.
 */
type Known<Name extends CallName> = Name;

/** The names that are passed to `saves` and `changes`. A name that isn't in the catalogue causes a compile error here. */
export type ChangedCall = Known<
  { [Name in CallName]: (typeof catalogue)[Name] extends { changes: readonly (infer Changed)[] } ? Changed : never }[CallName]
>;

import type { ProductDisclosure } from "@/net/records/ProductDisclosure";
import type { Matches } from "@/net/records/SearchSection";

/** What a screen of the search can list: the kinds of the common search, and disclosures, which have one of their own. */
export interface Results extends Matches {
  disclosure: ProductDisclosure;
}

export type ResultKind = keyof Results;

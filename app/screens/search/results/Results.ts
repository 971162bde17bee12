import type { ProductDisclosure } from "@/net/records/ProductDisclosure";
import type { Matches } from "@/net/records/SearchSection";

/** The types of the results by kind. Disclosures have a search of their own, all other kinds share one. */
export interface Results extends Matches {
  disclosure: ProductDisclosure;
}

export type ResultKind = keyof Results;

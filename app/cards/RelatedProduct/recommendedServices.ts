/*
 * Converts the three lists of recommended products into the form that `RelatedProduct` draws. Each
 * record keeps its fields and gains the identifier and name under the keys used for its kind.
 */
import { asArray } from "@/common/asArray";
import type { AffairsProduct } from "@/net/records/AffairsProduct";
import type { InsuranceProduct } from "@/net/records/InsuranceProduct";
import type { Product } from "@/net/records/Product";
import type { Related, RelatedProducts } from "@/net/records/RelatedProducts";
import type { RelatedServices } from "./RelatedServices";

/** Renames the fields of recommended products as in other lists, so that they are drawn and opened like any other product. */
export function recommendedServices({ investList, instList, lmList }: RelatedProducts): RelatedServices {
  return {
    investServices: asArray(investList).map(investment),
    insServices: asArray(instList).map(insurance),
    businessServices: asArray(lmList).map(affairs),
  };
}

/**
 * The spread comes first, so that the completed fields replace missing ones. `{ prdId: 7 }` gets
 * the id 7 and the name "-".
 */
const investment = (product: Related<Product>): Product => ({
  ...product,
  id: product.id ?? product.prdId ?? "",
  name: product.name ?? "-",
});

/**
 * `??` replaces only null and undefined. An empty `productName` stays empty here, and
 * `InsuranceRow` then shows `prdName`.
 */
const insurance = (product: Related<InsuranceProduct>): InsuranceProduct => ({
  ...product,
  productId: product.productId ?? product.prdId ?? "",
  productName: product.productName ?? product.prdName ?? "-",
});

/**
 * Without either identifier, the id is an empty string, not undefined.
 */
const affairs = (product: Related<AffairsProduct>): AffairsProduct => ({
  ...product,
  id: product.id ?? product.prdId ?? "",
  name: product.name ?? product.prdName ?? "-",
});

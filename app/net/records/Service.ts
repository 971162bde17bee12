import type { productFirstProperty } from "@/common/enumType/products";
import type { AffairsProduct } from "./AffairsProduct";
import type { InsuranceProduct } from "./InsuranceProduct";
import type { Product } from "./Product";

type Family = typeof productFirstProperty;

/** A service in a list that mixes the families. `firstProperty` determines the type of its record. */
export type Service = { name?: string; productName?: string; categoryName?: string } & (
  | (Omit<Product, "firstProperty"> & { firstProperty?: Family["INVEST_SERVICE"] | Family["INVEST_SERVICE_NEW"] })
  | (AffairsProduct & { firstProperty: Family["TRANSACTION_SERVICE"] })
  | (InsuranceProduct & { firstProperty: Family["INS_SERVICE"] })
);

import type { AffairsProduct } from "@/net/records/AffairsProduct";
import type { ItemOf } from "./ServiceItem";
import { splitAmount } from "./splitAmount";

export const transactionParse = (products: readonly AffairsProduct[]): ItemOf<"TRANSACTION_SERVICE">[] =>
  products.map((product) => ({
    serviceType: "TRANSACTION_SERVICE",
    type: "TRANSACTION",
    data: { ...product, price: splitAmount(product.price) },
  }));

import type { InsuranceProduct } from "@/net/records/InsuranceProduct";
import type { ItemOf } from "./ServiceItem";
import { splitAmount } from "./splitAmount";

export const insuranceParse = (products: readonly InsuranceProduct[]): ItemOf<"INS_SERVICE">[] =>
  products.map((product) => {
    const { productName: name, minPic: smallPic, referencePremiumDisplay } = product;
    return {
      serviceType: "INS_SERVICE",
      type: "INSURANCE",
      data: { ...product, name, smallPic, minAmount: splitAmount(referencePremiumDisplay) },
    };
  });

import { enumType } from "@/common/enumType";
import type { insurance as calls } from "@/net/calls/insurance";
import type { InsuranceProduct } from "@/net/records/InsuranceProduct";
import { mostWanted } from "../figures/mostWanted";
import type { AnswerRequest } from "../platform/AnswerRequest";
import { refuse } from "../platform/Refusal";
import { insuranceKindOf } from "../seed/insuranceKinds";
import { pictureOf } from "../seed/pictureOf";
import type { Product } from "../seed/products";
import { answersFor } from "./answersFor";

export const insurance = answersFor<typeof calls>({
  isAreaOpenIns: () => true,
  insSupportFerno: () => 1,

  hotInsurance: (_sent, request) =>
    request
      .content(mostWanted(request.state, ({ family }) => family === enumType.productFirstProperty.INS_SERVICE))
      .content.map((product) => insuranceProduct(product, request)),

  openAvailable: (_sent, request) =>
    request.content(
      request.state.products
        .filter(({ family, state }) => family === enumType.productFirstProperty.INS_SERVICE && state === "on sale")
        .map((product) => insuranceProduct(product, request)),
    ),

  getInsProductDetail({ productId }, request) {
    const product = request.state.products.find(
      ({ id, family }) => id === Number(productId) && family === enumType.productFirstProperty.INS_SERVICE,
    );
    return product && ["on sale", "sold out"].includes(product.state) ? insuranceProduct(product, request) : refuse("产品已下架");
  },
});

function insuranceProduct({ id, name, price }: Product, request: AnswerRequest): InsuranceProduct {
  const { lights } = insuranceKindOf(name);
  return {
    productId: id,
    productName: name,
    minPic: request.picture(pictureOf("insurance", name)),
    productLightSpot: lights[id % lights.length],
    referencePremium: price * 10_000,
    referencePremiumDisplay: `${price} 万元/年起`,
    maxRate: 12 + (id % 9) * 2.5,
  };
}

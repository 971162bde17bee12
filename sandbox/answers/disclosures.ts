import type { disclosures as calls } from "@/net/calls/disclosures";
import type { ProductDisclosure } from "@/net/records/ProductDisclosure";
import type { State } from "../seed";
import type { Product } from "../seed/products";
import { answersFor } from "./answersFor";
import { dateTimeText } from "./dateText";

export const disclosures = answersFor<typeof calls>({
  searchPrdDisclosure: ({ productName = "" }, request) =>
    request.rows(
      request.state.products
        .filter(({ name }) => name.includes(productName))
        .map((product) => disclosed(product, request.state))
        .filter((product) => product.disclosures?.length),
    ),
});

function disclosed({ id, no, name, family: firstProperty, categoryId }: Product, state: State): ProductDisclosure {
  return {
    productId: no ?? id,
    productName: name,
    firstProperty,
    categoryName: state.categories.find((category) => category.id === categoryId)?.name,
    disclosures: state.disclosures
      .filter(({ productId }) => productId === id)
      .map((entry) => ({ id: entry.id, firstProperty, introduction: entry.text, createTime: dateTimeText(entry.time) })),
  };
}

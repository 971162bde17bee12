// @vitest-environment node
import { expect, it } from "vitest";
import type { PickableCategory, PickableProduct } from "@/net/records/PickableProduct";
import { requestBy } from "../../platform/requestBy";
import { affairs } from "../affairs";
import { configuredProducts } from "../configuredProducts/configuredProducts";
import { insurance } from "../insurance/insurance";
import { productPickers } from "./productPickers";
import { products } from "./products";

const request = requestBy();

it("offers only products that can be opened, each with the id that its family uses", () => {
  const open: Record<number, (id: PickableProduct["id"]) => unknown> = {
    1: (id) => products.getProductPage!({ id }, request),
    2: (id) => affairs.getBusinessProductDetail!({ id }, request),
    3: (productId) => insurance.getInsProductDetail!({ productId }, request),
    4: (no) => configuredProducts.getProductRecommandDetail!({ no: String(no) }, request),
  };
  const offered = productPickers.getProductListAll!({}, request) as PickableProduct[];
  expect(new Set(offered.map(({ firstProperty }) => firstProperty)).size).toBe(4);
  const opened = offered.map(({ id, firstProperty }) => open[firstProperty]!(id) as { name?: string; productName?: string });
  expect(opened.map(({ name, productName }) => name ?? productName)).toEqual(offered.map(({ name }) => name));
});

it("combines both families of investments", () => {
  const categories = productPickers.getProductCategoryWithFirstProperty!({ firstProperty: 1 }, request) as PickableCategory[];
  expect(categories.map(({ name }) => name)).toEqual(["固定收益", "证券私募", "精选基金"]);
});

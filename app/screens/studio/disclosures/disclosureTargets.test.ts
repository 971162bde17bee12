/*
 * Checks that a product's reservations are requested by `productNo` if `firstProperty` is 4, and
 * by `productId` if it is another value or absent.
 */
import { expect, it } from "vitest";
import { investorsTarget } from "./disclosureTargets";

it.each([
  ["NP50001", 4, { productNo: "NP50001" }],
  [20001, 1, { productId: 20001 }],
  [20001, undefined, { productId: 20001 }],
])("lists the reservations of product %s (`firstProperty`: %s) by its number or its id", (productId, firstProperty, param) => {
  expect(investorsTarget(productId, firstProperty).props).toMatchObject({ param, showMiniBar: false });
});

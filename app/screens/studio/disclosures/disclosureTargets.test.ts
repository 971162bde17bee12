import { expect, it } from "vitest";
import { investorsTarget } from "./disclosureTargets";

it.each([
  ["NP50001", 4, { productNo: "NP50001" }],
  [20001, 1, { productId: 20001 }],
  [20001, undefined, { productId: 20001 }],
])("looks for the reservations of product %s by the name that its family has", (productId, firstProperty, param) => {
  expect(investorsTarget(productId, firstProperty).props).toMatchObject({ param, showMiniBar: false });
});

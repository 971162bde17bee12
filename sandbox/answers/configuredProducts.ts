/*
 * Tells whether a product is visible and whether it is released, and refuses numbers that no
 * product has.
 */
import type { configuredProducts as calls } from "@/net/calls/configuredProducts";
import { refuse } from "../platform/Refusal";
import type { State } from "../seed";
import { answersFor } from "./answersFor";

const [RELEASED, WITHDRAWN] = [1, 2];

export const configuredProducts = answersFor<typeof calls>({
  getProductVisibleStatus: ({ no }, { state }) => productBy(state, no).state !== "hidden",

  getAppProductDetailTogether({ no: wanted }, { state }) {
    const { no, name, state: sale } = productBy(state, wanted);
    // Any state other than "withdrawn" counts as released here; whether a product is hidden is
    // answered by the call above.
    return { no, name, releaseStatus: sale === "withdrawn" ? WITHDRAWN : RELEASED };
  },
});

const productBy = ({ products }: State, wanted: unknown) => products.find(({ no }) => no === wanted) ?? refuse("产品不存在");

// @vitest-environment node
import { expect, it } from "vitest";
import { customerFigures } from "../figures/customers";
import { requestBy } from "../platform/requestBy";
import { example, firstId } from "../seed/examples";
import { assetPlans } from "./assetPlans";
import { ownCustomer } from "./ownCustomer";

it("sends a plan to all who were chosen, or to nobody when one is another adviser's customer", () => {
  const request = requestBy();
  const { state } = request;
  const stranger = state.customers.find(({ id }) => id === firstId.colleaguesCustomer)!;
  const idle = ownCustomer(state, example.adviser.id, example.idleCustomer.id);
  // `faId` names the colleague, but `sendAssets` doesn't read it: the sender is the adviser of the
  // request.
  const plan = { faId: stranger.adviserId, assetsTemplateId: firstId.assetPlan };

  expect(() => assetPlans.sendAssets!({ ...plan, investors: [idle.investorId, stranger.investorId] }, request)).toThrow("不在您的名下");
  // The idle customer was a valid receiver, so a count of 0 shows that the refusal came before
  // anything was stored.
  expect(customerFigures(state, idle).assetsNum).toBe(0);
  // The plan is stored before `sendAssets` returns, so the next line can check the count without
  // waiting.
  void assetPlans.sendAssets!({ ...plan, investors: [idle.investorId] }, request);
  expect(customerFigures(state, idle).assetsNum).toBe(1);
  expect(assetPlans.getReservationAssets!({ value: idle.investorId }, request)).toMatchObject({
    results: 1,
    rows: [{ id: firstId.assetPlan }],
  });
});

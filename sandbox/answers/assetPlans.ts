/*
 * Answers requests for asset plans: it lists them, finds customers to receive them, sends them and
 * shows what a customer got. A plan without an `adviserId` belongs to the enterprise and is open
 * to every adviser. Sending stores only the plan's id in `state.sentPlans`, and
 * `getReservationAssets` looks that id up again, so customers see the plan as it is now.
 */
import type { assetPlans as calls } from "@/net/calls/assetPlans";
import type { AssetsPlan } from "@/net/records/AssetsPlan";
import { queried } from "../figures/customerQuery";
import { bookOf } from "../figures/customers";
import { refuse } from "../platform/Refusal";
import type { AssetPlan } from "../seed/assetPlans";
import { answersFor } from "./answersFor";
import { customerRow } from "./customerRecord";
import { ownInvestor } from "./ownCustomer";

/** Asks for the enterprise's own plans. */
const BASE_PLANS = -1;

export const assetPlans = answersFor<typeof calls>({
  getAssetsList: ({ value }, request) => {
    // An undefined author selects the plans that have no `adviserId`.
    const author = Number(value) === BASE_PLANS ? undefined : request.adviser.id;
    return request.rows(request.state.assetPlans.filter(({ adviserId }) => adviserId === author).map(record));
  },

  searchInvested: (query, request) => {
    const { state, adviser } = request;
    return request.listed(queried(state, bookOf(state, adviser.id), query).map((customer) => customerRow(customer, request)));
  },

  /** Goes to all of them or to none. */
  sendAssets({ investors = [], assetsTemplateId, customerMessage }, { state, adviser }) {
    const plan = state.assetPlans.find(({ id }) => id === Number(assetsTemplateId));
    if (!plan || (plan.adviserId ?? adviser.id) !== adviser.id) return refuse("资产配置方案不存在");
    const accounts = new Set(investors.map(Number));
    const receivers = bookOf(state, adviser.id).filter(({ investorId }) => accounts.has(investorId));
    // The set drops repeated ids, so the sizes are comparable: 7, 7 and 8 need two receivers. An
    // empty selection is refused too.
    if (receivers.length === 0 || receivers.length < accounts.size) return refuse("部分客户已不在您的名下，请重新选择");
    const known = { planId: plan.id, adviserId: adviser.id, time: Date.now(), memo: customerMessage };
    state.sentPlans.push(...receivers.map(({ id: customerId }) => ({ ...known, customerId })));
  },

  getReservationAssets({ value, name = "" }, request) {
    const { state, adviser } = request;
    const customer = ownInvestor(state, adviser.id, value);
    // A sent plan that no longer exists is dropped, because `flatMap` removes the empty list.
    const plans = state.sentPlans
      .filter(({ customerId }) => customerId === customer.id)
      .toSorted((a, b) => b.time - a.time)
      .flatMap(({ planId }) => state.assetPlans.find(({ id }) => id === planId) ?? []);
    return request.rows(plans.filter((plan) => plan.name.includes(name)).map(record));
  },
});

const record = ({ id, name, introduction, totalAmount, riskName }: AssetPlan): AssetsPlan => ({
  id,
  name,
  introduction,
  totalAmount,
  riskName,
});

import { randomUUID } from "node:crypto";
import type { assetPlans as calls } from "@/net/calls/assetPlans";
import { refuse } from "../../platform/Refusal";
import type { RequestContext } from "../../platform/RequestContext";
import type { AssetPlan } from "../../seed/assetPlans";
import { nextId } from "../../seed/nextId";
import { queryCustomers } from "../../selectors/customerQuery";
import { customersOf, sentPlansOf } from "../../selectors/customers";
import { isListed, productBy } from "../../selectors/products";
import { answersFor } from "../answersFor";
import { customerRow } from "../customers/customerRecord";
import { ownInvestor } from "../customers/ownCustomer";
import { planDetail, planRow } from "./planRecord";
import { readPlanForm } from "./readPlanForm";

/** The app sends this number in place of the adviser's id to load the enterprise's own plans. */
const BASE_PLANS = -1;

export const assetPlans = answersFor<typeof calls>({
  /** Returns the enterprise's plans, or the adviser's own with the newest first. */
  getAssetsList({ value }, request) {
    const { state, adviser } = request;
    const ofAuthor = (author?: number) => state.assetPlans.filter(({ adviserId }) => adviserId === author);
    const plans = Number(value) === BASE_PLANS ? ofAuthor() : ofAuthor(adviser.id).toSorted((a, b) => b.id - a.id);
    return request.rowsPage(plans.map((plan) => planRow(plan, state)));
  },

  getAssetsDetail: ({ value }, request) => planDetail(knownPlan(value, request), request.state),

  addAssets(form, { state, adviser }) {
    const id = nextId(state, "assetPlans");
    // The `outId` is random, so that the link of a deleted plan never opens another plan.
    state.assetPlans.push({ id, outId: randomUUID(), adviserId: adviser.id, ...readPlanForm(form, state) });
  },

  updateAssets({ id, ...form }, request) {
    Object.assign(ownPlan(id, request), readPlanForm(form, request.state));
  },

  /** Customers keep their copies of the plan. */
  deleteAssetsDetail({ value }, request) {
    const { assetPlans: plans } = request.state;
    plans.splice(plans.indexOf(ownPlan(value, request)), 1);
  },

  checkAssetsPrd({ value }, { state }) {
    const product = productBy(state, value);
    if (!product || !isListed(product)) refuse("该产品已下架，无法查看");
  },

  searchInvested: (query, request) => {
    const { state, adviser } = request;
    return request.listPage(queryCustomers(state, customersOf(state, adviser.id), query).map((customer) => customerRow(customer, request)));
  },

  /** Sends the plan to all of the customers or to none. */
  sendAssets({ investors = [], assetsTemplateId, customerMessage }, request) {
    const { state, adviser } = request;
    const plan = knownPlan(assetsTemplateId, request);
    const accounts = new Set(investors.map(Number));
    const receivers = customersOf(state, adviser.id).filter(({ investorId }) => accounts.has(investorId));
    if (receivers.length === 0 || receivers.length < accounts.size) return refuse("部分客户已不在您的名下，请重新选择");
    const known = { adviserId: adviser.id, time: Date.now(), memo: customerMessage };
    for (const { id: customerId } of receivers)
      state.sentPlans.push({ id: nextId(state, "sentPlans"), plan: structuredClone(plan), customerId, ...known });
  },

  /** Returns the plans that were sent to the customer, newest first. */
  getReservationAssets({ value, name = "" }, request) {
    const { state, adviser } = request;
    const customer = ownInvestor(state, adviser.id, value);
    const sent = sentPlansOf(state, customer).filter(({ plan }) => plan.name.includes(name));
    const newestFirst = sent.toSorted((a, b) => b.time - a.time || b.id - a.id);
    return request.rowsPage(newestFirst.map(({ id, plan }) => ({ ...planRow(plan, state), id })));
  },

  getReservationAssetsDetail({ value }, { state, adviser }) {
    const sent = state.sentPlans.find(({ id }) => id === Number(value));
    const isOwn = customersOf(state, adviser.id).some(({ id }) => id === sent?.customerId);
    return sent && isOwn ? { ...planDetail(sent.plan, state), id: sent.id } : refuse(gone);
  },
});

const gone = "资产配置方案不存在或已删除";

/** Finds a plan of the enterprise or of the adviser. */
function knownPlan(requestedId: unknown, { state, adviser }: RequestContext): AssetPlan {
  const plan = state.assetPlans.find(({ id }) => id === Number(requestedId));
  return plan && (plan.adviserId ?? adviser.id) === adviser.id ? plan : refuse(gone);
}

function ownPlan(requestedId: unknown, request: RequestContext): AssetPlan {
  const plan = knownPlan(requestedId, request);
  return plan.adviserId ? plan : refuse("基础资产配置不能修改或删除");
}

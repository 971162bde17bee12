// @vitest-environment node
import { expect, it } from "vitest";
import { requestBy } from "../../platform/requestBy";
import { example, firstId } from "../../seed/examples";
import { customerFigures } from "../../selectors/customers";
import { productBy } from "../../selectors/products";
import { riskNames } from "../customers/customerRecord";
import { ownCustomer } from "../customers/ownCustomer";
import { assetPlans } from "./assetPlans";

const { adviser, basePlan, ownPlan, idleCustomer } = example;

/**
 * The ratio is text here, so the tests also cover its conversion to a number.
 */
const third = { id: 0, categoryId: -1, categoryName: "现金", ratio: "33.33", assetsProduct: [] };
/**
 * The ratios add up to 33.33 + 33.33 + 33.34 = 100. The product has no amount, so the plan should
 * take the product's price.
 */
const written = {
  name: "三等分",
  introduction: "",
  totalAmount: "1000",
  assetsCategory: [
    third,
    third,
    { ...third, categoryId: 5001, ratio: "33.34", assetsProduct: [{ id: 9, productId: 20001, amountType: 1 }] },
  ],
};

it("sends a plan to all chosen customers, or to none if one of them is another adviser's", () => {
  const request = requestBy();
  const { state } = request;
  const stranger = state.customers.find(({ id }) => id === firstId.colleaguesCustomer)!;
  const idle = ownCustomer(state, adviser.id, idleCustomer.id);
  // `sendAssets` ignores `faId`, so the colleague's id has no influence on who sends the plan.
  const plan = { faId: stranger.adviserId, assetsTemplateId: basePlan.id };

  expect(() => assetPlans.sendAssets!({ ...plan, investors: [idle.investorId, stranger.investorId] }, request)).toThrow("不在您的名下");
  // Still 0, because receivers are compared with the whole selection before the first plan is
  // stored.
  expect(customerFigures(state, idle).assetsNum).toBe(0);
  void assetPlans.sendAssets!({ ...plan, investors: [idle.investorId] }, request);
  expect(customerFigures(state, idle).assetsNum).toBe(1);
  expect(assetPlans.getReservationAssets!({ value: idle.investorId }, request)).toMatchObject({
    results: 1,
    rows: [{ name: basePlan.name }],
  });
});

it("keeps a sent plan unchanged when the original is changed or deleted", () => {
  const request = requestBy();
  const idle = ownCustomer(request.state, adviser.id, idleCustomer.id);
  void assetPlans.sendAssets!({ faId: adviser.id, assetsTemplateId: ownPlan.id, investors: [idle.investorId] }, request);
  // New entries are added at the end, so the last one is the plan just sent.
  const { id } = request.state.sentPlans.at(-1)!;
  // A function, so that each call reads the state again. `before` stays as it was, because every
  // answer builds a new object.
  const theirs = () => assetPlans.getReservationAssetsDetail!({ value: id }, request);
  const before = theirs();
  expect(before).toMatchObject({ name: ownPlan.name, riskName: "稳健型,平衡型" });

  // The update replaces the original's fields in place. The customer's plan stays the same only
  // because sending stored a deep copy.
  void assetPlans.updateAssets!({ ...written, id: ownPlan.id }, request);
  expect(theirs()).toEqual(before);
  void assetPlans.deleteAssetsDetail!({ value: ownPlan.id }, request);
  expect(theirs()).toEqual(before);
  expect(() => assetPlans.getAssetsDetail!({ value: ownPlan.id }, request)).toThrow("已删除");
});

it("accepts three thirds as 100%, and takes the risk level from the products", () => {
  const request = requestBy();
  const { riskValue, price } = productBy(request.state, 20001)!;
  void assetPlans.addAssets!(written, request);
  // The new plan has the highest id and therefore comes first. The two empty objects match
  // whatever plans the adviser had already.
  expect(assetPlans.getAssetsList!({ value: adviser.id }, request)).toMatchObject({
    rows: [{ name: "三等分", riskName: riskNames[riskValue] }, {}, {}],
  });
  const { id } = request.state.assetPlans.at(-1)!;
  // The form sent the id 0 for every category, while the detail numbers them by position from 1.
  // Both amounts equal the price because the form gave none.
  expect(assetPlans.getAssetsDetail!({ value: id }, request)).toMatchObject({
    categoryList: [{ id: 1 }, { id: 2 }, { id: 3, productList: [{ amount: price, minAmount: price, currencyStr: "万元" }] }],
  });
});

/**
 * A single category with 100% passes the check of the sum, which leaves the product as the only
 * reason to refuse.
 */
const product = (productId: number) => [{ ...third, ratio: 100, assetsProduct: [{ productId, amountType: 1 }] }];

// Each case spoils one field of an otherwise valid form. Three times 33.33 is 99.99, which is not
// accepted as 100%.
it.each<[string, Partial<typeof written> | { assetsCategory: unknown[] }]>([
  ["方案名称", { name: " " }],
  ["配置金额", { totalAmount: "0" }],
  ["100%", { assetsCategory: [third, third, third] }],
  ["已下架", { assetsCategory: product(20003) }],
  ["产品不存在", { assetsCategory: product(1) }],
])("refuses an invalid plan: %s", (reason, changes) => {
  const request = requestBy();
  const { length } = request.state.assetPlans;
  expect(() => assetPlans.addAssets!({ ...written, ...changes } as typeof written, request)).toThrow(reason);
  // The form is read before the plan is added, so a refused form leaves the list as it was.
  expect(request.state.assetPlans).toHaveLength(length);
});

it("plans at least the minimum amount of each sample product", () => {
  const { state } = requestBy();
  const planned = state.assetPlans.flatMap(({ categories }) => categories.flatMap(({ products }) => products));
  // Comparing the filtered list with an empty one makes a failure show the products whose amount
  // is too low.
  expect(planned.filter(({ id, amount }) => amount < productBy(state, id)!.price)).toEqual([]);
});

it("refuses changes to a base plan, and access to another adviser's plans", () => {
  // Every adviser may read a base plan, so this refusal comes from the separate check for changes.
  expect(() => assetPlans.deleteAssetsDetail!({ value: basePlan.id }, requestBy())).toThrow("不能修改或删除");
  const stranger = requestBy(example.independentAdviser.id);
  // Both ids are tried with both calls. Another adviser's plan gets the same answer as one that
  // doesn't exist, so the reply doesn't reveal it.
  for (const value of [ownPlan.id, example.sentPlan.id]) {
    expect(() => assetPlans.getAssetsDetail!({ value }, stranger)).toThrow("不存在");
    expect(() => assetPlans.getReservationAssetsDetail!({ value }, stranger)).toThrow("不存在");
  }
});

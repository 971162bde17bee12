/*
 * Checks how a plan draft is built from a template or a saved plan, edited, judged and turned into
 * the record that is sent. Two small factories make the categories and products, so that each test
 * names only the values it depends on. The tests for saving go through `canSaveCategory`, which
 * compares shares as whole basis points and amounts in yuan. The template tests follow one record
 * through `draftFromTemplate` or `draftOf` into `suitsPlan` and `planForm`. All amounts are in 万元
 * unless a product has another unit.
 */
import { describe, expect, it } from "vitest";
import type { AssetsPlan } from "@/net/records/AssetsPlan";
import { remainingPoints, TOTAL_POINTS } from "./basisPoints";
import { canSaveCategory, withMinimumAmounts, limitInPoints, withCategory } from "./categoryDraft";
import { draftFromTemplate, draftOf } from "./draftOf";
import type { DraftCategory, DraftProduct, PlanDraft } from "./PlanDraft";
import { canAddCategory, planForm } from "./planForm";
import { suitsPlan } from "./productAmounts";

/**
 * An `amount` of undefined and one of "" are different cases: undefined falls back to `minAmount`,
 * while "" counts as an entered amount of 0.
 */
const product = (amount: number | string | undefined, currencyUnit = "万元", minAmount = 100): DraftProduct => ({
  id: 7,
  productId: 20001,
  name: "稳盈",
  amount,
  minAmount,
  currencyUnit,
});
const category = (ratio: number | string, ...assetsProduct: DraftProduct[]): DraftCategory => ({
  id: 0,
  categoryId: 5001,
  categoryName: "固定收益",
  ratio,
  assetsProduct,
});
const draft = { name: "三等分", introduction: "各三分之一", totalAmount: 1000 };

describe("shares", () => {
  it("lets the last category take exactly the free share, for every possible share of the others", () => {
    // Stops one point before the whole, so that at least one point is left for the last category.
    for (let taken = 1; taken < TOTAL_POINTS; taken += 1) {
      // The shares are in percent with two decimals, so one point is 0.01 and `taken / 100` is the
      // percentage.
      const left = remainingPoints([category(taken / 100)]);
      // The editor receives the free share as an amount in 万元, which may be a fraction.
      const limit = { amount: (left * 1000) / TOTAL_POINTS, totalAmount: 1000 };
      // With 3333 points left the limit is 333.3万元, and 333.3 / 1000 has to come back as 3333. The
      // rounding in `limitInPoints` absorbs floating-point errors on the way.
      expect(limitInPoints(limit)).toBe(left);
      // `toFixed(2)` gives the share as a string, as a text field would. Without products, only
      // the name and the share decide.
      expect(canSaveCategory(category((left / 100).toFixed(2)), limit)).toBe(true);
      expect(canSaveCategory(category(((left + 1) / 100).toFixed(2)), limit)).toBe(false);
      expect(remainingPoints([category(taken / 100), category(left / 100)])).toBe(0);
    }
  });

  it("allows another category while a share is free and the name, the introduction and the total are entered", () => {
    // Together they take 66.66 %, so exactly 33.34 % is free.
    const thirds = [category("33.33"), category("33.33")];
    expect(canAddCategory({ ...draft, assetsCategory: thirds })).toBe(true);
    expect(canAddCategory({ ...draft, assetsCategory: [...thirds, category("33.34")] })).toBe(false);
    for (const missing of [{ name: "" }, { introduction: "" }, { totalAmount: undefined }, { totalAmount: 0 }]) {
      expect(canAddCategory({ ...draft, ...missing, assetsCategory: [] })).toBe(false);
    }
  });
});

// The limit is 400 of 1000万元, so 40 % is the largest share and 20 % must be filled with 200万元. In
// the row with 元, 33.34 % is 3,334,000 yuan, which 300万元 and 334,000元 use up exactly. One foreign
// currency is enough to skip this comparison. Then the minimums must still be met and the foreign
// amounts must be above 0.
it.each<[what: string, canSave: boolean, ratio: number | string, products: DraftProduct[]]>([
  ["the whole share", true, 20, [product("200")]],
  ["full-width digits", true, 20, [product("２００")]],
  ["元 and 万元", true, 33.34, [product("300"), product("334000", "元", 1)]],
  ["a third of the plan", true, "33.33", [product("333.3")]],
  ["too little", false, 20, [product("199.99")]],
  ["too much", false, 20, [product("200"), product("100")]],
  ["the minimum of a product without an amount", true, 10, [product(undefined)]],
  ["an emptied amount", false, 10, [product("")]],
  ["less than the minimum", false, 5, [product("50")]],
  ["no products", true, 5, []],
  ["a share of 0", false, 0, []],
  ["a share above the limit", false, 40.01, []],
  ["the minimum in dollars", true, 5, [product(undefined, "美元")]],
  ["an emptied amount in dollars", false, 5, [product("", "美元", 0)]],
  ["two foreign currencies, the first too little", false, 5, [product("50", "美元"), product("500", "港元")]],
  ["yuan and dollars", true, 20, [product("100"), product("100", "美元")]],
])("can save a category with %s: %s", (_, canSave, ratio, products) => {
  expect(canSaveCategory(category(ratio, ...products), { amount: 400, totalAmount: 1000 })).toBe(canSave);
});

it("ignores a remainder that is too small to be typed", () => {
  // 33.33 % of 123万元 are 40.9959万元.
  expect(canSaveCategory(category(33.33, product("41", "万元", 1)), { amount: 123, totalAmount: 123 })).toBe(true);
});

it("removes the products only when another category is chosen", () => {
  const own = { ...category(10, product("100")), categoryId: -1, categoryName: "备用金" };
  // `toBe` checks for the same object: choosing the current category again must keep the adviser's
  // own name and the products.
  expect(withCategory(own, { id: -1, name: "自定义分类" })).toBe(own);
  expect(withCategory(own, { id: 5001, name: "固定收益" })).toMatchObject({
    categoryId: 5001,
    categoryName: "固定收益",
    assetsProduct: [],
  });
  // The generic name isn't taken over. The name stays empty, which blocks saving until the adviser
  // enters one.
  expect(withCategory(category(10), { id: -1, name: "自定义分类" }).categoryName).toBe("");
});

describe("templates", () => {
  const entry = { id: 3, productId: 20001, productName: "稳盈", minAmount: 100, currencyStr: "万元" };
  // Has no total, so each test decides which one applies. The products of the first category add
  // up to 300, which is 30 % of 1000 but not of 500.
  const template: AssetsPlan = {
    id: 110001,
    name: "稳健",
    introduction: "慢慢来",
    categoryList: [
      {
        id: 1,
        categoryId: 5001,
        categoryName: "固定收益",
        ratio: 30,
        productList: [
          { ...entry, amount: 150 },
          { ...entry, amount: 150 },
        ],
      },
      { id: 2, categoryId: 5002, categoryName: "证券", ratio: 60, productList: [{ ...entry, amount: 0 }] },
      { id: 3, categoryId: 5006, categoryName: "海外", ratio: 10, productList: [{ ...entry, currencyStr: "美元", amount: 100 }] },
    ],
  };

  it("compares a template's amounts with the new plan's total", () => {
    const after = (total: number | undefined, typed: string) => draftFromTemplate({ ...template, totalAmount: total }, typed);
    // Covers the order of precedence: the typed total if the template has none, the template's
    // total before the typed one, and the default of 1000 if the typed total is 0.
    expect([after(undefined, "500.5"), after(1000, "500"), after(undefined, "0")].map((plan) => plan.totalAmount)).toEqual([
      500.5, 1000, 1000,
    ]);
    const suits = ({ assetsCategory, totalAmount }: PlanDraft, ifForeign: boolean) =>
      assetsCategory.map((part) => suitsPlan(part, totalAmount, ifForeign));
    // The second category needs 600 but its product has no amount and counts with its minimum of
    // 100. The third has only dollars, so its result is the `ifForeign` argument.
    expect(suits(after(1000, "500"), true)).toEqual([true, false, true]);
    expect(suits(after(undefined, "500"), false)).toEqual([false, false, false]);
    // The amount is still 100 instead of 600. The result is true because `withMinimumAmounts`
    // clears `isUnchecked`, which ends the comparison.
    expect(suitsPlan(withMinimumAmounts(after(1000, "500").assetsCategory[1]!), 1000, true)).toBe(true);
  });

  it("sends a new plan's categories without their old ids, and the minimum for products without an amount", () => {
    const { assetsCategory } = planForm(draftFromTemplate(template, "1000"), true);
    expect(assetsCategory[1]).toEqual({
      id: 0,
      categoryId: 5002,
      categoryName: "证券",
      ratio: 60,
      assetsProduct: [{ id: 3, productId: 20001, amount: 100, amountType: 1 }],
    });
  });

  it("sends an existing plan's categories with their ids", () => {
    const { assetsCategory } = planForm(draftOf(template), false);
    expect(assetsCategory.map(({ id }) => id)).toEqual([1, 2, 3]);
    // The entry's own id 3 is left out here, whereas a new plan sends it.
    expect(assetsCategory[0]!.assetsProduct[0]).toEqual({ productId: 20001, amount: 150, amountType: 1 });
  });
});

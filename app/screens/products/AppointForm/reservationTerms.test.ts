/*
 * Varies one base product and one set of opening parameters to check the limits, units and
 * optional sections that the reservation form gets. Each case spreads its changes over the base
 * product, so a result can differ only through the fields it names. The calculation is called
 * directly, without rendering or server mocks.
 */
import { expect, it } from "vitest";
import type { ReservableProduct } from "./loadReservableProduct";
import { reservationTerms } from "./reservationTerms";

const [P2P, TRUST, INSURE] = [1, 2, 9];
const product: ReservableProduct = {
  property: P2P,
  newTemplate: 1,
  calInterestShow: 1,
  termType: "3",
  minAmount: 10,
  unitTypeStr: "万元",
  currencyUnit: "美元",
};
const formParams = { newTemplate: 1 };

it("shows the income and the plan only for the new template, and the plan only for periodic repayments", () => {
  // `opening` falls back to the new template, so the first four cases vary the product alone, and
  // the last varies only the opening parameters.
  const shown = (changes: ReservableProduct, opening = formParams) => {
    const { showsIncome, showsPlan } = reservationTerms({ ...product, ...changes }, opening, undefined);
    return [showsIncome, showsPlan];
  };
  expect(shown({})).toEqual([true, true]);
  expect(shown({ termType: "1" })).toEqual([true, false]);
  expect(shown({ termType: undefined })).toEqual([true, false]);
  expect(shown({ calInterestShow: 0 })).toEqual([false, false]);
  expect(shown({ property: TRUST })).toEqual([false, false]);
  expect(shown({}, { newTemplate: 0 })).toEqual([false, false]);
});

it.each([
  ["new template", formParams, {}, 500, "万元", "500万元"],
  ["new template, nothing left", formParams, {}, 0, "万元", undefined],
  ["new template, no limit", formParams, {}, undefined, "万元", undefined],
  ["older template", {}, { newTemplate: 0 }, 500, "美元", undefined],
  ["layout-configured", { type: 4 }, { newTemplate: undefined }, 0, "美元", "0万元"],
  ["layout-configured, no units", { type: 4 }, { unitTypeStr: "", currencyUnit: "" }, 500, "元", "500元"],
])("returns the product's unit and the remaining amount: %s", (_name, opening, changes, left, unit, remaining) => {
  // `??` replaces only a missing amount: 0 left gives a limit of 0, while undefined gives
  // Infinity. The remaining text takes `unitTypeStr` even where the reserved amount uses
  // `currencyUnit`, hence "美元" beside "0万元".
  expect(reservationTerms({ ...product, ...changes }, opening, left)).toMatchObject({ unit, remaining, limit: left ?? Infinity });
});

it("sets no minimum amount for an insurance", () => {
  expect([P2P, INSURE].map((property) => reservationTerms({ ...product, property }, formParams, undefined).minimum)).toEqual([10, 0]);
});

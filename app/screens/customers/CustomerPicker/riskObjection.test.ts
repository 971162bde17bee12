import { expect, it } from "vitest";
import type { Customer } from "@/net/records/Customer";
import type { Product } from "@/net/records/Product";
import { riskObjection } from "./riskObjection";

const customerOf = (riskValue: number, changes: Partial<Customer> = {}): Customer => ({
  id: 1001,
  name: "王建国",
  type: 1,
  status: 1,
  riskValue,
  ...changes,
});
const reservationOf = (product: Partial<Product>, isNewInvestService: boolean) => ({
  product: { riskEvaluation: 1, ...product },
  isNewInvestService,
  settings: 6,
});

const riskLevels = [undefined, 1, 2, 3, 4, 5];

it.each([
  { riskValue: 1, fits: [1] },
  { riskValue: 2, fits: [1, 2] },
  { riskValue: 4, fits: [undefined, 1, 2, 3] },
  { riskValue: 8, fits: [undefined, 1, 2, 3, 4] },
  { riskValue: 16, fits: riskLevels },
  { riskValue: 3, fits: [] },
])("lets a customer of risk value $riskValue reserve newer products of the levels $fits", ({ riskValue, fits }) => {
  const admitted = riskLevels.filter((riskLevel) => !riskObjection(customerOf(riskValue), reservationOf({ riskLevel }, true)));
  expect(admitted).toEqual(fits);
});

it.each([
  { riskValue: 0, admits: [1, 2, 4, 8, 16] },
  { riskValue: 6, admits: [2, 4] },
  { riskValue: 16, admits: [16] },
  { riskValue: undefined, admits: [] },
])("accepts customers of the risk values $admits for older products of risk value $riskValue", ({ riskValue, admits }) => {
  const admitted = [1, 2, 4, 8, 16].filter((level) => !riskObjection(customerOf(level), reservationOf({ riskValue }, false)));
  expect(admitted).toEqual(admits);
});

it("requires an evaluation, even if the product accepts everyone", () => {
  expect(riskObjection(customerOf(0), reservationOf({ riskValue: 0 }, false))).toContain("还未做风险测评");
  expect(riskObjection(customerOf(1), reservationOf({ riskValue: 16 }, false))).toContain("不匹配");
});

it("accepts the customer if they are exempt or no match is required", () => {
  const reservation = reservationOf({ riskValue: 16 }, false);
  const objections = [
    riskObjection(customerOf(0, { type: 2 }), reservation),
    riskObjection(customerOf(0), { ...reservation, settings: 5 }),
    riskObjection(customerOf(0), { ...reservation, product: { riskValue: 16, riskEvaluation: 0 } }),
  ];
  expect(objections).toEqual([undefined, undefined, undefined]);
});

it("reads numbers that are sent as text", () => {
  const text = (value: number) => String(value) as unknown as number;
  const newer = [1, 5].map((riskLevel) => riskObjection(customerOf(text(4)), reservationOf({ riskLevel: text(riskLevel) }, true)));
  expect(newer).toEqual([undefined, expect.stringContaining("不匹配")]);
  expect(riskObjection(customerOf(1), reservationOf({ riskValue: text(0) }, false))).toBeUndefined();
  expect(riskObjection(customerOf(text(0)), reservationOf({ riskValue: 0 }, false))).toContain("还未做风险测评");
});

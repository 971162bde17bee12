// @vitest-environment node
import { expect, it } from "vitest";
import { contractsOf } from "../figures/customers";
import { productBy, remainingAmount } from "../figures/products";
import { requestBy } from "../platform/requestBy";
import { example } from "../seed/examples";
import { reservations } from "./reservations";

const form = { productId: 20201, customerId: example.customer.id, reservationAmount: "50", reservationDate: "2027-01-15" };

it.each([
  ["不在您的名下", { customerId: 3001 }],
  ["还未做风险测评", { customerId: example.unevaluatedCustomer.id }],
  ["超出客户的承受能力", { customerId: example.cautiousCustomer.id }],
  ["不可小于起投金额", { reservationAmount: "9" }],
  ["不可大于剩余可预约金额", { reservationAmount: "8001" }],
  ["请输入预约额度", { reservationAmount: "abc" }],
  ["请选择预购日期", { reservationDate: "" }],
  ["已停止预约", { productId: 20002 }],
  ["产品不存在", { productId: example.insuranceProduct.productId }],
])("refuses what the form refuses: %s", (words, changes) => {
  const request = requestBy();
  const before = request.state.reservations.length;
  expect(() => reservations.addReservation!({ ...form, ...changes }, request)).toThrow(words);
  expect(request.state.reservations).toHaveLength(before);
});

it("adds a reservation to the others, which may be changed once and counts as accepted then", () => {
  const request = requestBy();
  const { state } = request;
  const product = productBy(state, 20201)!;
  reservations.addReservation!({ ...form, reservationAmount: "8000" }, request);
  const added = state.reservations.at(-1)!;
  expect(added).toMatchObject({ status: 0, no: `YY${added.id}`, productId: 20201 });
  expect(new Set(state.reservations.map(({ serviceId }) => serviceId)).size).toBe(state.reservations.length);
  expect(remainingAmount(state, product)).toBe(0);

  const change = () => reservations.updateBespeak!({ ...form, id: added.serviceId, reservationAmount: "7000", status: 0 }, request);
  change();
  expect([added.status, remainingAmount(state, product)]).toEqual([1, 1000]);
  expect(change).toThrow("已受理");
});

it("tells a product with a layout of its own from the others, and counts it among the investments", () => {
  const request = requestBy();
  const customerId = example.boldCustomer.id;
  reservations.addReservation!({ ...form, customerId, productId: undefined, productNo: "NP50001", reservationAmount: 100 }, request);
  const added = request.state.reservations.at(-1)!;
  const listed = reservations.getMyReservation!({ customerId, category: 1, status: 0 }, request) as { rows: object[] };
  expect(listed.rows[0]).toMatchObject({ no: added.no, category: 4, productInfo: expect.stringContaining("NP50001") });
  added.signDate = Date.now();
  const customer = request.state.customers.find(({ id }) => id === customerId)!;
  expect(contractsOf(request.state, customer).investments).toContain(added);
});

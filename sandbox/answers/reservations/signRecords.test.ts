// @vitest-environment node
import { expect, it } from "vitest";
import type { Investment } from "@/net/records/Investment";
import type { ReservationSummary } from "@/net/records/ReservationSummary";
import { controls } from "../../controls";
import { monthOf } from "../../dates";
import { requestBy } from "../../platform/requestBy";
import { example } from "../../seed/examples";
import { inYuan, totalOf } from "../../selectors/amounts";
import { monthResult } from "../../selectors/performance";
import { signRecords } from "./signRecords";

interface Listed {
  reservationList: Investment[];
  totalAmount: number;
}

interface CustomerInvestments {
  reservations: Investment[];
  totalAmount: number;
}

const request = requestBy();
const listed = (query: object) => signRecords.mySignReservation!({ isOver: 0, ...query }, request) as Listed;
const summary = () => signRecords.getReservationSummary!({}, request) as ReservationSummary;

it("lists the contracts that the summary adds up, in total and by category", () => {
  const { hold, end } = signRecords.getAdvisorHoldAndEndNum!({}, request) as { hold: number; end: number };
  expect([hold > 0, end > 0, hold + end]).toEqual([true, true, summary().kroReservationNum]);
  const [held, ended] = [0, 1].map((isOver) => listed({ isOver }).totalAmount);
  expect(summary().kroSignAmount).toBe(`${totalOf([held!, ended!])}万元`);
  const ofCategories = request.state.categories.map(({ id: categoryId }) => listed({ categoryId }).totalAmount);
  expect(totalOf(ofCategories)).toBe(held);
});

it("adds up only the held or only the ended investments of a customer", () => {
  const { id: customerId } = example.customer;
  const recordOf = (isOver: number) => signRecords.getInvestRecord!({ customerId, isOver }, request) as CustomerInvestments;
  for (const { reservations, totalAmount } of [recordOf(0), recordOf(1)]) {
    expect(totalAmount).toBeGreaterThan(0);
    expect(inYuan(totalAmount)).toBe(reservations.reduce((sum, { signAmount }) => sum + Number(signAmount), 0));
  }
});

it("adds a new contract to the month and to the total", () => {
  const { state, adviser } = request;
  const ofMonth = () => monthResult(state, [adviser], monthOf(Date.now())).signAmount;
  const before = [ofMonth(), listed({}).totalAmount];
  const { reservationAmount } = state.reservations.find(({ no }) => no === "YY600002")!;
  controls["POST /sandbox/sign"]!(request.platform, { no: "YY600002" }, request.origins);
  expect([ofMonth(), listed({}).totalAmount]).toEqual(before.map((amount) => totalOf([amount, reservationAmount])));
  expect(listed({}).reservationList[0]).toMatchObject({ no: "YY600002", customerName: example.customer.name });
});

it("sorts by three keys, and refuses any other order", () => {
  const amounts = (direction: string) =>
    listed({ orderBy: `order by signAmount ${direction}` }).reservationList.map(({ signAmount }) => signAmount!);
  expect(amounts("asc")).toEqual(amounts("asc").toSorted((a, b) => a - b));
  expect(amounts("desc")).toEqual(amounts("desc").toSorted((a, b) => b - a));
  expect(amounts("desc")[0]).toBeGreaterThan(amounts("asc")[0]!);
  for (const orderBy of ["order by id desc", "order by constructor asc", "order by signAmount desc; drop table"])
    expect(() => listed({ orderBy })).toThrow("不支持的排序方式");
});

/*
 * Pins down which message a reservation draft gets and the order in which its faults are reported.
 * Each case changes a valid draft, and a case without an expected message must pass.
 */
import { expect, it } from "vitest";
import { validateReservation, type ReservationDraft } from "./validateReservation";

const draft = { investorId: 1001, reservationAmount: "50", reservationDate: "2027-01-15" };
/**
 * Both bounds are inclusive: the draft's 50 lies between them, 100 still passes and 100.01
 * doesn't.
 */
const terms = { minimum: 10, limit: 100 };

it.each<[Partial<ReservationDraft>, string?]>([
  [{ investorId: undefined, reservationAmount: "", reservationDate: "" }, "请选择客户"],
  [{ reservationAmount: "", reservationDate: "" }, "请输入预约额度"],
  // Compared as text, "9" would be greater than "10".
  [{ reservationAmount: "9" }, "预约额度不可小于起投金额"],
  [{ reservationAmount: "100.01", reservationDate: "" }, "预约额度不可大于剩余可预约金额"],
  [{ reservationDate: "" }, "请选择预购日期"],
  [{ reservationAmount: "100" }],
  [{ reservationAmount: "５０.５" }],
])("returns the first error of %j: %s", (changes, fault) => {
  expect(validateReservation({ ...draft, ...changes }, terms)).toBe(fault);
});

// Without terms the minimum is 0, so "0" and "-5" have to be caught as unusable amounts, not by
// the comparison with the minimum.
it.each(["abc", "-5", "0", " ", "1,000", "Infinity"])("rejects %j as an amount, even without terms", (reservationAmount) => {
  expect(validateReservation({ ...draft, reservationAmount })).toBe("请输入预约额度");
});

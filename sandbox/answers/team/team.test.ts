// @vitest-environment node
import { expect, it } from "vitest";
import type { TeamSummary, TeamTargetComplete } from "@/net/records/TeamSummary";
import { sign } from "../../changes/reservations";
import { requestBy } from "../../platform/requestBy";
import { example } from "../../seed/examples";
import { amountIn } from "../amountIn";
import { team } from "./team";

const request = requestBy();
const whole = example.department.code;
/** Manages only the branch in Hangzhou. */
const managerOfBranch = request.state.advisers.find(({ manages }) => manages.includes("D12"))!;

const summaryOf = (code: string, by = request) => team.getMyTeam!({ code }, by) as Required<TeamSummary>;
const targetOf = (value: string, by = request) => team.getMyTeamTargetComplete!({ value }, by) as Required<TeamTargetComplete>;
const sum = (numbers: number[]) => Number(numbers.reduce((total, number) => total + number, 0).toFixed(2));

it("begins the tree with the departments that the adviser manages, and refuses all others", () => {
  const ofBranch = requestBy(managerOfBranch.id);
  expect(team.getMyDeptList!({}, request)).toMatchObject([{ code: "D1", childs: [{ code: "D11" }, { code: "D12" }, { code: "D13" }] }]);
  expect(team.getMyDeptList!({}, ofBranch)).toMatchObject([{ code: "D12", childs: [{ code: "D121" }] }]);
  expect(team.getMyDeptList!({}, requestBy(example.colleague.id))).toEqual([]);
  for (const call of [summaryOf, targetOf]) expect(() => call("D11", ofBranch)).toThrow("您没有查看该部门的权限");
  expect(() => team.getTeamStatistics!({ value: whole }, ofBranch)).toThrow("您没有查看该部门的权限");
  expect(() => team.getMyTeamDept!({ deptCode: whole }, ofBranch)).toThrow("您没有查看该部门的权限");
});

it.each([whole, "D112", "D13"])("makes the figures of %s add up", (code) => {
  const { completes, currentMember, resevervations } = summaryOf(code);
  const { signAmountStr, reservAmountStr } = targetOf(code);
  expect(sum(completes.map(({ count }) => count))).toBe(currentMember);
  expect(sum(completes.map(({ percent }) => percent))).toBe(currentMember ? 100 : 0);
  expect(team.getTeamStatistics!({ value: code }, request)).toMatchObject({ membersCount: currentMember });
  expect(sum(resevervations.map((product) => amountIn(product.signAmountStr)))).toBeCloseTo(amountIn(signAmountStr), 1);
  expect(sum(resevervations.map((product) => amountIn(product.reservateAmount)))).toBeCloseTo(amountIn(reservAmountStr), 1);
});

it("adds a new contract to the month of every department above, and counts the member who has reached the target", () => {
  const before = targetOf(whole);
  const [reached] = summaryOf(whole).completes;
  const newcomer = request.state.advisers.find(({ name }) => name === "叶晓彤")!;
  const rowOf = () => {
    const { empList } = team.getMyTeamDept!({ deptCode: "D112" }, request) as { empList: { name: string }[] };
    return empList.find(({ name }) => name === newcomer.name);
  };
  expect(rowOf()).toMatchObject({ target: 20, signAmountStr: "0万元", finishRate: "0.00%" });
  const contract = request.state.reservations.find(({ no }) => no === example.newReservation.no)!;
  sign(Object.assign(contract, { adviserId: newcomer.id, reservationAmount: 25 }));
  expect(rowOf()).toMatchObject({ signAmountStr: "25万元", finishRate: "125.00%" });
  expect(targetOf(whole).signAmount).toBeCloseTo(before.signAmount + 25);
  expect(summaryOf(whole).completes[0]!.count).toBe(reached!.count + 1);
});

it("counts customers with their first contract as newly signed, also those who registered this month", () => {
  const { state } = request;
  const counts = () => summaryOf(whole).investorSummary;
  const before = counts();
  const [known] = state.customers;
  const registered = { ...known!, id: 999_001, createTime: Date.now() };
  state.customers.push(registered);
  const contract = state.reservations.find(({ signDate }) => signDate)!;
  const signNow = (customerId: number) => state.reservations.push({ ...contract, customerId, signDate: Date.now() });
  signNow(registered.id);
  signNow(registered.id);
  // This customer already has contracts from earlier months.
  signNow(example.customer.id);
  const { newInvestorNum, reservedInvestorNum, newReservedInvestorNum } = counts();
  expect(newInvestorNum).toBe(before.newInvestorNum! + 1);
  expect(reservedInvestorNum).toBe(before.reservedInvestorNum! + 1);
  expect(newReservedInvestorNum).toBe(before.newReservedInvestorNum! + 1);
});

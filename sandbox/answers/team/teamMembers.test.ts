// @vitest-environment node
import { expect, it } from "vitest";
import type { PerformanceMonth } from "@/net/records/Performance";
import type { TeamMember, TeamMemberBusiness } from "@/net/records/TeamMember";
import { controls } from "../../controls";
import type { Rows } from "../../platform/replyForms";
import { requestBy } from "../../platform/requestBy";
import { example } from "../../seed/examples";
import { performance } from "../performance";
import { teamMembers } from "./teamMembers";

/**
 * All tests here share this request and its state, so the contract signed in one test is still
 * there for those after it.
 */
const request = requestBy();
const { state, platform } = request;
const manager = request.adviser;
/**
 * Stands in the order in which the list returns them; the app filter below picks its expected
 * names by position.
 */
const newcomers = ["叶晓彤", "阿卜杜热合曼·买买提吐尔逊·艾力", "贺佳琪", "程一帆"];

/**
 * The query is spread last, so a test can replace the default department D112.
 */
const list = (query: object) => teamMembers.getMyTeamList!({ deptCode: "D112", ...query }, request) as Rows<TeamMember>;
const names = (query: object) => list(query).rows.map(({ name }) => name);
const business = (id: number) => teamMembers.getMyTeamDetailBusiness!({ id }, request) as TeamMemberBusiness;

it("filters a department's members by when they joined and whether they use the app", () => {
  expect(names({ memberScope: 0 })).toEqual(newcomers);
  // Filters sent as text must work like numbers, since the answer converts them before comparing.
  expect(names({ memberScope: "0", useApp: "0" })).toEqual([newcomers[1], newcomers[3]]);
  // Earlier members followed by newcomers give exactly the unfiltered list, so the two scopes
  // neither overlap nor lose anybody.
  expect([...names({ memberScope: 1 }), ...newcomers]).toEqual(names({}));
  const whole = list({ deptCode: "D1" });
  // The rows hold a single page of 20, while results counts the members on all pages.
  expect([whole.rows.length, whole.results > 60]).toEqual([20, true]);
  // A department without members gives an empty result, not a refusal.
  expect(list({ deptCode: "D13" }).results).toBe(0);
});

it("finds members by a part of their name, only within the department", () => {
  const search = (name: string, deptCode: string) => {
    const { rows } = teamMembers.searchTeamMember!({ name, deptCode }, request) as Rows<TeamMember>;
    return rows.map((row) => row.name);
  };
  // The same person is listed under D112, so a search in D11 also reaches the departments below
  // it.
  expect(search("晓彤", "D11")).toEqual(["叶晓彤"]);
  expect(search("晓彤", "D12")).toEqual([]);
  expect(search("", "D112")).toEqual(names({}));
});

it("returns the same figures of the month as the member's own page, also after another contract", () => {
  const before = business(manager.id);
  // Signs through the sandbox control on the platform that the request already uses, so the next
  // answers see the new contract without a new request.
  controls["POST /sandbox/sign"]!(platform, { no: example.newReservation.no }, request.origins);
  const after = business(manager.id);
  const [own] = (performance.getPerformanceHistory!({}, request) as Rows<PerformanceMonth>).rows;
  const row = list({ deptCode: "D111" }).rows.find(({ id }) => id === manager.id);
  // Amounts are in 万元. The comparison is approximate because adding decimal amounts can leave tiny
  // differences.
  expect(after.monthSignAmount).toBeCloseTo(before.monthSignAmount! + 200);
  expect([row?.monthSign, `${after.monthSignAmount}万元`]).toEqual([own!.signFinish, own!.signFinish]);
  // The member's own page gives its rates a hundred times larger: a rate of 50 here is 5000 there.
  expect([after.signTargetRate, after.commissionRate]).toEqual([own!.signFinishRateNum! / 100, own!.performanceFinishRateNum! / 100]);
});

it("refuses departments and members that the adviser doesn't manage", () => {
  // Manages D12 but neither the whole of D1 nor the manager used above.
  const inHangzhou = state.advisers.find(({ manages }) => manages.includes("D12"))!;
  const branchManager = requestBy(inHangzhou.id, platform);
  const ofBranch = teamMembers.getMyTeamList!({ deptCode: "D12" }, branchManager) as Rows<TeamMember>;
  expect(ofBranch.results).toBe(7);
  expect(() => teamMembers.getMyTeamList!({ deptCode: "D1" }, branchManager)).toThrow("您没有查看该部门的权限");
  // Leaving out the department is refused too, so it can't widen a search to everybody.
  expect(() => teamMembers.searchTeamMember!({ name: "林" }, branchManager)).toThrow("您没有查看该部门的权限");
  for (const call of [teamMembers.getMyTeamDetail!, teamMembers.getMyTeamDetailBusiness!])
    expect(() => call({ id: manager.id }, branchManager)).toThrow("您没有查看该成员的权限");
});

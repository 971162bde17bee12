/*
 * Answers the team calls about single members: the filtered list, the search by name, and a
 * member's profile and figures of the month. The list and the search get their members from a
 * department that managedDepartment has accepted, and share one form of row; the two detail calls
 * start from managedMember instead. Figures of a member come from monthResult with a list of one,
 * the same source as the department totals.
 */
import type { team as calls } from "@/net/calls/team";
import type { TeamMember } from "@/net/records/TeamMember";
import type { RequestContext } from "../../platform/RequestContext";
import type { Adviser } from "../../seed/advisers";
import { amountText, percentOf } from "../../selectors/amounts";
import { departmentOf, joinedThisMonth, membersOf } from "../../selectors/departments";
import { monthResult } from "../../selectors/performance";
import { answersFor } from "../answersFor";
import { clienteleOf } from "./clientele";
import { managedDepartment, managedMember } from "./managed";

export const teamMembers = answersFor<typeof calls>({
  getMyTeamList({ deptCode, memberScope, useApp }, request) {
    // The two filters are coded differently: memberScope 0 means joined this month and 1 means
    // joined earlier, while useApp 1 means that the member uses the app. A member must match both.
    const members = membersIn(deptCode, request).filter(
      (member) => matchesFilter(memberScope, joinedThisMonth(member) ? 0 : 1) && matchesFilter(useApp, member.usesApp ? 1 : 0),
    );
    return request.rowsPage(members.map((member) => memberRow(member, request)));
  },

  /** Returns all members if the name is empty. */
  searchTeamMember({ name = "", deptCode }, request) {
    // Matches any part of the name, ignoring spaces around the search text. An empty text is part
    // of every name, which is why it returns everybody.
    const found = membersIn(deptCode, request).filter((member) => member.name.includes(name.trim()));
    return request.rowsPage(found.map((member) => memberRow(member, request)));
  },

  getMyTeamDetail({ id }, request) {
    // Runs before anything is read from the member, so a refusal ends the call without a reply.
    const member = managedMember(request, id);
    const { name, mobile, email, position, joined } = member;
    return {
      name,
      mobile,
      email,
      pictureUrl: request.picture(member.picture),
      deptName: departmentOf(request.state, member)?.name,
      positionName: position,
      joinDate: joined,
    };
  },

  // Sends amounts as plain numbers, unlike the list, whose rows hold them as text.
  getMyTeamDetailBusiness({ id }, request) {
    const member = managedMember(request, id);
    const { signAmount, signTarget, performance, performanceTarget } = monthResult(request.state, [member]);
    const clientele = clienteleOf(request.state, [member]);
    return {
      monthSignTarget: signTarget,
      monthSignAmount: signAmount,
      signTargetRate: percentOf(signAmount, signTarget),
      monthCommissionTarget: performanceTarget,
      monthCommission: performance,
      commissionRate: percentOf(performance, performanceTarget),
      registerCusNums: clientele.registered,
      signCusNums: clientele.signed,
      monthNewRegisterCusNums: clientele.newlyRegistered,
      monthNewSignCusNums: clientele.newlySigned,
      monthSignCusNums: clientele.signedThisMonth,
    };
  },
});

/**
 * Continues with the code of the department that managedDepartment returns, not with the code
 * sent, so the list and the search refuse the same departments.
 */
const membersIn = (deptCode: unknown, request: RequestContext) => membersOf(request.state, managedDepartment(request, deptCode).code);

/** Whether a member's value matches a filter. A missing filter matches everybody. */
const matchesFilter = (filter: number | string | undefined, own: number) => filter === undefined || Number(filter) === own;

/**
 * useApp uses the same 1 and 0 as the list's filter, so a row shows the value by which it can be
 * found.
 */
function memberRow(member: Adviser, request: RequestContext): TeamMember {
  const { signAmount, signTarget } = monthResult(request.state, [member]);
  return {
    id: member.id,
    name: member.name,
    mobile: member.mobile,
    pictureUrl: request.picture(member.picture),
    useApp: member.usesApp ? 1 : 0,
    deptName: departmentOf(request.state, member)?.name,
    monthSignTarget: amountText(signTarget),
    monthSign: amountText(signAmount),
  };
}

/*
 * Answers the team calls that report on departments as a whole: the tree of departments, the
 * month's sales, progress towards the targets, head counts and the rows one step further down.
 * Where a call names a department, managedDepartment decides on it first, and membersOf turns the
 * resulting code into the advisers whose figures are added up. monthResult gives those advisers'
 * signed amount, performance and targets, which leave as plain numbers or as text from amountText,
 * depending on the field.
 */
import type { team as calls } from "@/net/calls/team";
import type { EmployeeSales, TeamDept } from "@/net/records/TeamDept";
import type { State } from "../../seed";
import type { Adviser } from "../../seed/advisers";
import { amountText, percentOf, rateText } from "../../selectors/amounts";
import { joinedThisMonth, membersOf } from "../../selectors/departments";
import { monthResult } from "../../selectors/performance";
import { answersFor } from "../answersFor";
import { clienteleOf } from "./clientele";
import { managedDepartment } from "./managed";
import { countByLevel, productSales, reservedTotal } from "./teamMonth";

export const team = answersFor<typeof calls>({
  // Builds one tree for each code in the adviser's own manages list, so nothing from the request
  // decides what is shown. An adviser who manages no department gets an empty list.
  getMyDeptList: (_sent, { state, adviser }) => adviser.manages.map((code) => departmentTree(state, code)),

  getMyTeam({ code }, request) {
    const { state } = request;
    const members = membersOf(state, managedDepartment(request, code).code);
    const { signAmount, signTarget } = monthResult(state, members);
    return {
      completes: countByLevel(state, members),
      investorSummary: customerCounts(state, members),
      resevervations: productSales(state, members).map(({ name, signAmount: amount, reserved }) => ({
        productName: name,
        signAmountStr: amountText(amount),
        reservateAmount: amountText(reserved),
      })),
      currentMember: members.length,
      // Counts only newcomers, because nobody leaves a team in the sandbox.
      memberChange: members.filter(joinedThisMonth).length,
      resevervationSummary: {
        target: amountText(signTarget),
        totalReservateAmount: amountText(reservedTotal(state, members)),
        totalAmount: amountText(signAmount),
        totalSignAmountStr: amountText(signAmount),
      },
    };
  },

  // The department's code arrives as value here, not as code. The commission fields carry the
  // performance figures of monthResult, and each rate is calculated from the same two amounts that
  // are returned beside it.
  getMyTeamTargetComplete({ value }, request) {
    const { state } = request;
    const members = membersOf(state, managedDepartment(request, value).code);
    const { signAmount, signTarget, performance, performanceTarget } = monthResult(state, members);
    return {
      signTarget,
      signTargetRate: percentOf(signAmount, signTarget),
      reservAmountStr: amountText(reservedTotal(state, members)),
      signAmountStr: amountText(signAmount),
      signAmount,
      commissionTarget: performanceTarget,
      commission: performance,
      commissionRate: percentOf(performance, performanceTarget),
    };
  },

  getTeamStatistics({ value }, request) {
    const members = membersOf(request.state, managedDepartment(request, value).code);
    return {
      membersCount: members.length,
      notUseAppCount: members.filter(({ usesApp }) => !usesApp).length,
      montAddCount: members.filter(joinedThisMonth).length,
    };
  },

  getMyTeamDept({ deptCode }, request) {
    const { state } = request;
    const { code } = managedDepartment(request, deptCode);
    // Takes only the departments directly below; deeper ones appear when the call is repeated with
    // one of these codes.
    const below = state.departments.filter(({ parent }) => parent === code);
    // Both lists are cut to the page before their rows are built, so monthResult runs only for
    // rows that are returned.
    return {
      deptList: request.listPage(below).list.map((department) => {
        const members = membersOf(state, department.code);
        return { deptCode: department.code, members: members.length, ...salesRow(state, department.name, members) };
      }),
      empList: request.listPage(membersOf(state, code)).list.map((member) => salesRow(state, member.name, [member])),
    };
  },
});

/**
 * Calls itself for each department that names this one as its parent, and ends at departments
 * without any below. It relies on the code being in the state and on the parents forming no
 * circle.
 */
function departmentTree(state: State, code: string): TeamDept {
  const { name } = state.departments.find((department) => department.code === code)!;
  const childs = state.departments.filter(({ parent }) => parent === code).map((below) => departmentTree(state, below.code));
  // A department with nothing below it gets no childs key at all, because spreading false adds
  // nothing.
  return { code, name, ...(childs.length > 0 && { childs }) };
}

/**
 * Translates the figures of clienteleOf into the reply's names. The two fields with Reserved in
 * their names hold customers who have signed.
 */
function customerCounts(state: State, members: Adviser[]) {
  const { registered, signed: buyers, newlyRegistered, signedThisMonth, newlySigned } = clienteleOf(state, members);
  return {
    investorNum: registered,
    reservedInvestorNum: buyers,
    newInvestorNum: newlyRegistered,
    thisMonthInvestorNum: signedThisMonth,
    newReservedInvestorNum: newlySigned,
  };
}

/**
 * Serves departments and single advisers alike: an adviser is passed as a list of one, so both
 * kinds of row are calculated in the same way.
 */
function salesRow(state: State, name: string, members: Adviser[]): EmployeeSales {
  const { signAmount, signTarget } = monthResult(state, members);
  return { name, target: signTarget, signAmountStr: amountText(signAmount), finishRate: rateText(signAmount, signTarget) };
}

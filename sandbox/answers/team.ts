import type { team as calls } from "@/net/calls/team";
import type { EmployeeSales, TeamDept } from "@/net/records/TeamDept";
import { amountText, rateOf, rateText, rounded, totalOf } from "../figures/amounts";
import { clienteleOf } from "../figures/clientele";
import { joinedThisMonth, membersOf } from "../figures/departments";
import { monthResult } from "../figures/performance";
import { monthOf } from "../figures/periods";
import { productOf, reservedIn } from "../figures/reservations";
import { signed, signTotal } from "../figures/signings";
import type { State } from "../seed";
import type { Adviser } from "../seed/advisers";
import type { Reservation } from "../seed/reservations";
import { answersFor } from "./answersFor";
import { managedDepartment } from "./managed";

export const team = answersFor<typeof calls>({
  getMyDeptList: (_sent, { state, adviser }) => adviser.manages.map((code) => departmentTree(state, code)),

  getMyTeam({ code }, request) {
    const { state } = request;
    const members = membersOf(state, managedDepartment(request, code).code);
    const { signAmount, signTarget } = monthNow(state, members);
    return {
      completes: completesOf(state, members),
      investorSummary: customerCounts(state, members),
      resevervations: productSales(state, members),
      currentMember: members.length,
      // Nobody has left the enterprise so far.
      memberChange: members.filter(joinedThisMonth).length,
      resevervationSummary: {
        target: amountText(signTarget),
        totalReservateAmount: amountText(reservedTotal(reservedNow(state, members))),
        totalAmount: amountText(signAmount),
        totalSignAmountStr: amountText(signAmount),
      },
    };
  },

  getMyTeamTargetComplete({ value }, request) {
    const { state } = request;
    const members = membersOf(state, managedDepartment(request, value).code);
    const { signAmount, signTarget, performance, performanceTarget } = monthNow(state, members);
    return {
      signTarget,
      signTargetRate: rateOf(signAmount, signTarget) / 100,
      reservAmountStr: amountText(reservedTotal(reservedNow(state, members))),
      signAmountStr: amountText(signAmount),
      signAmount: rounded(signAmount),
      commissionTarget: performanceTarget,
      commission: rounded(performance),
      commissionRate: rateOf(performance, performanceTarget) / 100,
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
    const below = state.departments.filter(({ parent }) => parent === code);
    return {
      deptList: request.listed(below).list.map((department) => {
        const members = membersOf(state, department.code);
        return { deptCode: department.code, members: members.length, ...salesRow(state, department.name, members) };
      }),
      empList: request.listed(membersOf(state, code)).list.map((member) => salesRow(state, member.name, [member])),
    };
  },
});

function departmentTree(state: State, code: string): TeamDept {
  const { name } = state.departments.find((department) => department.code === code)!;
  const childs = state.departments.filter(({ parent }) => parent === code).map((below) => departmentTree(state, below.code));
  return { code, name, ...(childs.length > 0 && { childs }) };
}

const monthNow = (state: State, members: Adviser[]) => monthResult(state, members, monthOf(Date.now()));

const reservedNow = (state: State, members: Adviser[]) => reservedIn(state, members, monthOf(Date.now()));
const reservedTotal = (reservations: Reservation[]) => totalOf(reservations.map(({ reservationAmount }) => reservationAmount));

function customerCounts(state: State, members: Adviser[]) {
  const { registered, signed: buyers, newlyRegistered, signedThisMonth, newAndSigned } = clienteleOf(state, members);
  return {
    investorNum: registered,
    reservedInvestorNum: buyers,
    newInvestorNum: newlyRegistered,
    thisMonthInvestorNum: signedThisMonth,
    newReservedInvestorNum: newAndSigned,
  };
}

/** From how much of the sign target on a member belongs to a group. */
const levels = [
  { key: "已达成", from: 1 },
  { key: "达成过半", from: 0.5 },
  { key: "未过半", from: 0 },
];

function completesOf(state: State, members: Adviser[]) {
  const groups = members.map((member) => {
    const { signAmount, signTarget } = monthNow(state, [member]);
    return levels.find(({ from }) => rateOf(signAmount, signTarget) >= from * 10_000)!;
  });
  return levels.map((level) => {
    const count = groups.filter((group) => group === level).length;
    return { key: level.key, count, percent: Math.round(rateOf(count, members.length) / 10) / 10 };
  });
}

/** Whatever was signed or reserved this month, the most signed first. */
function productSales(state: State, members: Adviser[]) {
  const ids = new Set(members.map(({ id }) => id));
  const contracts = signed(state, { month: monthOf(Date.now()) }).filter(({ adviserId }) => ids.has(adviserId));
  const reservations = reservedNow(state, members);
  return [...new Set([...contracts, ...reservations].map((one) => productOf(one, state)))]
    .map(({ id, name }) => {
      const isOfProduct = ({ productId }: Reservation) => productId === id;
      const { signAmount } = signTotal(contracts.filter(isOfProduct));
      return { name, signAmount, reserved: reservedTotal(reservations.filter(isOfProduct)) };
    })
    .toSorted((one, other) => other.signAmount - one.signAmount || other.reserved - one.reserved)
    .map(({ name, signAmount, reserved }) => ({
      productName: name,
      signAmountStr: amountText(signAmount),
      reservateAmount: amountText(reserved),
    }));
}

function salesRow(state: State, name: string, members: Adviser[]): EmployeeSales {
  const { signAmount, signTarget } = monthNow(state, members);
  return { name, target: signTarget, signAmountStr: amountText(signAmount), finishRate: rateText(signAmount, signTarget) };
}

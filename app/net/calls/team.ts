/*
 * Describes the queries about a team, from the summary of a department down to the details of one
 * member. Departments are addressed by their code and single members by an id. `reservationCalls`
 * in `reservations.ts` lists `getMyTeam` and `getMyTeamTargetComplete`, because their sums depend
 * on reservations, so both places must use the same names.
 */
import { returnsList, type NoParams, type Paging, v2 } from "../call";
import type { Id } from "../records/Id";
import type { DepartmentSales, EmployeeSales, TeamDept } from "../records/TeamDept";
import type { TeamMember, TeamMemberBusiness, TeamMemberDetail } from "../records/TeamMember";
import type { TeamStatistics, TeamSummary, TeamTargetComplete } from "../records/TeamSummary";

/**
 * The two filters are optional and can be combined: `memberScope: 0` with `useApp: 0` asks for
 * members added this month who have never used the app.
 */
interface TeamMemberQuery extends Paging {
  deptCode: string;
  /** 0 for members added this month, 1 for those added earlier. */
  memberScope?: number;
  /** 1 for members who have used the app, 0 for those who never have. */
  useApp?: number;
}

/**
 * Either list may be missing from a reply, so callers must allow for that.
 */
interface DepartmentTeam {
  deptList?: DepartmentSales[];
  empList?: EmployeeSales[];
}

/** `deptCode`, `code` and `value` contain the `code` of a department. */
export const team = {
  getMyTeam: v2<{ code: string }, TeamSummary>("pdc", "pdc.advisor.myteam"),
  getMyTeamDept: v2<{ deptCode: string } & Paging, DepartmentTeam>("pdc", "pdc.advisor.myteamdept"),
  getMyDeptList: returnsList(v2<NoParams, TeamDept[]>("passport", "passport.advisor.myDeptList")),
  getTeamStatistics: v2<{ value: string }, TeamStatistics>("passport", "passport.advisor.myTeam.statistics"),
  getMyTeamTargetComplete: v2<{ value: string }, TeamTargetComplete>("passport", "passport.advisor.myTeam.targetComplete"),
  getMyTeamList: returnsList(v2<TeamMemberQuery, TeamMember[]>("passport", "passport.advisor.myTeam.list")),
  searchTeamMember: returnsList(
    v2<{ name: string; deptCode: string } & Paging, TeamMember[]>("passport", "passport.advisor.myTeam.search"),
  ),
  getMyTeamDetail: v2<{ id: Id }, TeamMemberDetail>("passport", "passport.advisor.myTeam.detail"),
  getMyTeamDetailBusiness: v2<{ id: Id }, TeamMemberBusiness>("passport", "passport.advisor.myTeam.detailBusiness"),
};

import { monthOf } from "../dates";
import type { State } from "../seed";
import type { Adviser } from "../seed/advisers";
import type { Department } from "../seed/departments";

/** The codes of a department and of all that lies below it. */
export function departmentsUnder(state: State, code: string): string[] {
  const below = state.departments.filter(({ parent }) => parent === code);
  return [code, ...below.flatMap((department) => departmentsUnder(state, department.code))];
}

/** The one that an adviser belongs to first. */
export const departmentOf = ({ departments }: State, { departments: [own] }: Adviser): Department | undefined =>
  departments.find(({ code }) => code === own);

/** Everybody once, by the department that each belongs to first. */
export function membersOf(state: State, code: string): Adviser[] {
  const codes = new Set(departmentsUnder(state, code));
  return state.advisers.filter(({ departments: [own] }) => own !== undefined && codes.has(own));
}

/** Whom the team's list counts among the new members. */
export const joinedThisMonth = ({ joined }: Adviser): boolean => monthOf(joined) === monthOf(Date.now());

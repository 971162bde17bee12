import { monthOf } from "../dates";
import type { State } from "../seed";
import type { Adviser } from "../seed/advisers";
import type { Department } from "../seed/departments";

/** Returns the codes of a department and of all departments below it. */
export function departmentsUnder(state: State, code: string): string[] {
  const below = state.departments.filter(({ parent }) => parent === code);
  return [code, ...below.flatMap((department) => departmentsUnder(state, department.code))];
}

/** Returns the adviser's main department, the first in the list. */
export const departmentOf = ({ departments }: State, { departments: [own] }: Adviser): Department | undefined =>
  departments.find(({ code }) => code === own);

/** Returns the advisers whose main department is this one or one below it, so that nobody is counted twice. */
export function membersOf(state: State, code: string): Adviser[] {
  const codes = new Set(departmentsUnder(state, code));
  return state.advisers.filter(({ departments: [own] }) => own !== undefined && codes.has(own));
}

export const joinedThisMonth = ({ joined }: Adviser): boolean => monthOf(joined) === monthOf(Date.now());

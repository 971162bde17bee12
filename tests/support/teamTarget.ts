import { monthOf } from "@sandbox/dates";
import { seed } from "@sandbox/seed";
import { membersOf } from "@sandbox/selectors/departments";
import { monthResult } from "@sandbox/selectors/performance";

/** Returns this month's target of a department, as the team's screens show it. */
export function teamTarget({ code }: { code: string }): string {
  const state = seed();
  return `${monthResult(state, membersOf(state, code), monthOf(Date.now())).signTarget}万元`;
}

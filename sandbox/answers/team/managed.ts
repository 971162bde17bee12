import { refuse } from "../../platform/Refusal";
import type { RequestContext } from "../../platform/RequestContext";
import type { Adviser } from "../../seed/advisers";
import type { Department } from "../../seed/departments";
import { departmentsUnder, membersOf } from "../../selectors/departments";

/** Finds a department that the adviser manages, or one below it. Refuses the request for any other. */
export function managedDepartment({ state, adviser }: RequestContext, code: unknown): Department {
  const managed = adviser.manages.flatMap((own) => departmentsUnder(state, own));
  const department = state.departments.find((one) => one.code === code && managed.includes(one.code));
  return department ?? refuse("您没有查看该部门的权限");
}

/** Finds a member of the departments that the adviser manages. Refuses the request for anybody else. */
export function managedMember({ state, adviser }: RequestContext, id: unknown): Adviser {
  const members = adviser.manages.flatMap((code) => membersOf(state, code));
  return members.find((member) => member.id === Number(id)) ?? refuse("您没有查看该成员的权限");
}

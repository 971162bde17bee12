import { asArray } from "@/common/asArray";
import type { User } from "@/common/User";

export interface ManagedDepartment {
  /** The department's name. */
  title: string;
  deptCode: string;
}

/** Returns the departments that an adviser manages, starting with the default one. */
export function managedDepartments({ empDeptVoList }: Pick<User, "empDeptVoList">): ManagedDepartment[] {
  const managed = asArray(empDeptVoList).filter(({ manager }) => manager);
  const first = managed.filter(({ defaultDept }) => defaultDept).toReversed();
  const others = managed.filter(({ defaultDept }) => !defaultDept);
  return [...first, ...others].map(({ deptName, deptCode }) => ({ title: deptName, deptCode }));
}

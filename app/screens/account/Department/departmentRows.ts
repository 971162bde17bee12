/*
 * Turns an adviser's departments into disabled checkbox rows for display.
 */
import { image, theme } from "@/common";
import type { UserDepartment } from "@/common/User";
import type { SettingEntry } from "@/components/Setting/SettingProps";

/** Lists the default department first, with a tick. The others keep their order. */
export function departmentRows(departments: readonly UserDepartment[] = []): SettingEntry[] {
  const isDefault = ({ defaultDept }: UserDepartment) => Number(defaultDept) === 1;
  // `toSorted` leaves the caller's array alone. A default department compared with another one
  // gives 0 - 1 = -1 and moves ahead; equal marks give 0 and stay in place, because the sort is
  // stable.
  return departments
    .toSorted((one, other) => Number(isDefault(other)) - Number(isDefault(one)))
    .map((department) => ({
      type: "checkbox",
      name: department.deptName,
      nameStyle: isDefault(department) ? { color: theme.color.main } : undefined,
      checked: isDefault(department),
      right: isDefault(department),
      typeProps: { source: image.icon.check_blue, enable: false },
    }));
}

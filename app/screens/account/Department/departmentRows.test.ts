/*
 * Checks the order and the ticks of the rows, and that a missing list gives no rows.
 */
import { expect, it } from "vitest";
import { departmentRows } from "./departmentRows";

/**
 * Names the departments by position, starting at 1, so `shown(0, 1)` gives "✓2" and then "1".
 */
const shown = (...marks: number[]) => {
  const departments = marks.map((defaultDept, index) => ({ deptName: `${index + 1}`, deptCode: "", defaultDept, manager: 0 }));
  return departmentRows(departments).map(({ name, checked }) => (checked ? `✓${name}` : name));
};

it("lists the default department first and keeps the order of the others", () => {
  expect(shown(0, 0, 1, 0)).toEqual(["✓3", "1", "2", "4"]);
  expect(shown(0, 0)).toEqual(["1", "2"]);
  expect(departmentRows()).toEqual([]);
});

/** A node of the enterprise's department tree. */
export interface TeamDept {
  code: string;
  name: string;
  childs?: TeamDept[];
}

/** A department with its figures of the month. */
export interface DepartmentSales extends EmployeeSales {
  deptCode: string;
  members?: number;
}

/** Amounts are texts with their unit, except for the target. */
export interface EmployeeSales {
  name: string;
  /** In 万元. */
  target?: number;
  signAmountStr?: string;
  signAmountForeignCurrency?: string;
  finishRate?: number | string;
}

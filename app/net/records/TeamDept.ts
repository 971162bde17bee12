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

/** Amounts are texts with their unit. */
export interface EmployeeSales {
  name: string;
  target?: string;
  signAmountStr?: string;
  signAmountForeignCurrency?: string;
  finishRate?: number | string;
}

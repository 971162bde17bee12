/** What a form row asks of its value. */
export interface ValidSettings {
  type?: "mobile" | "email" | "IDNum" | "password";
  /** Whether the value may be missing; true when absent. */
  nullable?: boolean;
  /** Said in place of the ready-made messages. */
  hint?: string;
  /** The row's label, which the messages name. */
  field?: string;
}

export interface ValidResult {
  /** True when there is something to report. */
  validable: boolean;
  /** Absent counts as true. */
  valid?: boolean;
  msg?: string;
}

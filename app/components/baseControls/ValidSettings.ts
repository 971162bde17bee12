/** The validation rules of a form row. */
export interface ValidSettings {
  type?: "mobile" | "email" | "IDNum" | "password";
  /** Whether the value may be empty. Defaults to true. */
  nullable?: boolean;
  /** Replaces the standard messages. */
  hint?: string;
  /** The label of the row, used in the messages. */
  field?: string;
}

export interface ValidResult {
  /** If false, there is nothing to report, and `valid` is ignored. */
  validable: boolean;
  /** Defaults to true. */
  valid?: boolean;
  msg?: string;
}

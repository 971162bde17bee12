/** An expert whom advisers can ask: a colleague, or one of the platform's own. */
export interface ImExpert {
  /** The expert's account in chats. */
  identifier?: string;
  expertName?: string;
  headUrl?: string;
  employeeId: number;
  entId: number;
  employeeName?: string;
}

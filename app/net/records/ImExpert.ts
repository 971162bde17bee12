/** Somebody whom advisers ask, a colleague or one of the platform's own. */
export interface ImExpert {
  /** The account by which chats know them. */
  identifier?: string;
  expertName?: string;
  headUrl?: string;
  employeeId: number;
  entId: number;
  employeeName?: string;
}

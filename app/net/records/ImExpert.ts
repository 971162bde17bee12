/** An expert whom advisers can ask: a colleague, or an expert of the platform. */
export interface ImExpert {
  /** The expert's account in chats. */
  identifier?: string;
  expertName?: string;
  headUrl?: string;
  employeeId: number;
  entId: number;
  employeeName?: string;
}

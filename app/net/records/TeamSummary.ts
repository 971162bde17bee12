/** A department's figures for one month. Amounts are texts that begin with the number. Misspelt names are the server's. */
export interface TeamSummary {
  /** The members, grouped by how much of their target they have reached. `percent` is the group's share of all members. */
  completes?: { key: string; count: number; percent: number }[];
  investorSummary?: {
    investorNum?: number;
    reservedInvestorNum?: number;
    newInvestorNum?: number;
    thisMonthInvestorNum?: number;
    newReservedInvestorNum?: number;
  };
  resevervations?: { productName: string; signAmountStr?: string; reservateAmount?: string }[];
  currentMember?: number;
  /** The difference to last month. */
  memberChange?: number;
  resevervationSummary?: { target?: string; totalReservateAmount?: string; totalAmount?: string; totalSignAmountStr?: string };
}

/** Targets and figures of the month in 万元, rates in percent. */
export interface TeamTargetComplete {
  signTarget?: number;
  signTargetRate?: number;
  reservAmountStr?: string;
  /** Contains a "+" if there are amounts in several currencies. `signAmount` is their sum in 人民币. */
  signAmountStr?: string;
  signAmount?: number;
  commissionTarget?: number;
  commission?: number;
  commissionRate?: number;
}

export interface TeamStatistics {
  membersCount?: number;
  notUseAppCount?: number;
  /** Members added this month. The spelling is the server's. */
  montAddCount?: number;
}

/** A department's month. Amounts are texts that begin with the figure; misspelt names are the server's. */
export interface TeamSummary {
  /** Members by how much of their target they have reached; `percent` is the group's share of the members. */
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
  /** Against last month. */
  memberChange?: number;
  resevervationSummary?: { target?: string; totalReservateAmount?: string; totalAmount?: string; totalSignAmountStr?: string };
}

/** Targets and figures of the month in 万元, rates in percent. */
export interface TeamTargetComplete {
  signTarget?: number;
  signTargetRate?: number;
  reservAmountStr?: string;
  /** Holds a "+" when it adds amounts of several currencies; `signAmount` is what they come to in 人民币. */
  signAmountStr?: string;
  signAmount?: number;
  commissionTarget?: number;
  commission?: number;
  commissionRate?: number;
}

export interface TeamStatistics {
  membersCount?: number;
  notUseAppCount?: number;
  /** Members added this month; spelt so by the server. */
  montAddCount?: number;
}

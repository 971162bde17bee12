/** A visitor in the relationship graph. */
export interface GraphInvestor {
  nodeId: string;
  avatar?: string;
  /** How many people the visitor can refer. */
  touchNum?: number;
}

export interface GraphInvestorDetail {
  unionId?: string;
  nickname?: string;
  gender?: string;
  address?: string;
  avatar?: string;
  /** Shown as it comes. */
  recentVisitTime?: string;
  recentVisitContent?: string;
  touchNum?: number;
}

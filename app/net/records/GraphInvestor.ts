/** A visitor in the relationship graph. */
export interface GraphInvestor {
  nodeId: string;
  avatar?: string;
  /** The number of people whom the visitor can refer. */
  touchNum?: number;
}

export interface GraphInvestorDetail {
  unionId?: string;
  nickname?: string;
  gender?: string;
  address?: string;
  avatar?: string;
  /** A text that is shown unchanged. */
  recentVisitTime?: string;
  recentVisitContent?: string;
  touchNum?: number;
}

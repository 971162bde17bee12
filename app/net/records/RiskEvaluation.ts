/** A customer's answers to the risk questionnaire, and the result. */
export interface RiskEvaluation {
  riskName?: string;
  investorQuestionList?: RiskQuestion[];
}

export interface RiskQuestion {
  description: string;
  options?: { id: number; description: string }[];
  /** Ids of the options the customer chose. */
  answerIds?: number[];
}

/** Whom an `InvestorCard` tells of. */
export const InvestorCardTypes = {
  /** Nobody: it shows what a card looks like. */
  INVESTOR: 1,
  /** One of the adviser's own customers, who has signed up for an activity. */
  INNER_APPLY: 2,
  /** An adviser from outside, who has signed customers up. */
  OUTER_APPLY: 3,
  /** One of those customers. */
  OUTER_APPLY_LIST: 4,
} as const;

/** The kinds of participants that an `InvestorCard` shows. */
export const InvestorCardTypes = {
  /** A sample that shows how the card looks. */
  INVESTOR: 1,
  /** A customer of the adviser who has signed up for an activity. */
  INNER_APPLY: 2,
  /** An outside adviser who has signed up customers. */
  OUTER_APPLY: 3,
  /** A customer whom an outside adviser has signed up. */
  OUTER_APPLY_LIST: 4,
} as const;

/** The platform's `code` for an adviser who isn't in the conversation, or no longer. */
export const NOT_A_MEMBER = 410045;

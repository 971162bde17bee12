/** The platform's `code` if the adviser isn't a member of the conversation, or no longer. */
export const NOT_A_MEMBER = 410045;

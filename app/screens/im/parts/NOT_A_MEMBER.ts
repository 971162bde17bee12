/** The platform's `code` if the adviser isn't a member of the conversation, for example after leaving it. */
export const NOT_A_MEMBER = 410045;

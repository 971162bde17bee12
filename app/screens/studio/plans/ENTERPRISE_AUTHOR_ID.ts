/** Asks for the enterprise's plans, in place of an adviser's id. */
export const ENTERPRISE_AUTHOR_ID = -1;

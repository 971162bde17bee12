/** Requests the enterprise's own plans when it is sent instead of an adviser's id. */
export const ENTERPRISE_AUTHOR_ID = -1;

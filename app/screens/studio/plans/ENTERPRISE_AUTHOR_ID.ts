/** Requests the enterprise's own plans. Sent instead of an adviser's id. */
export const ENTERPRISE_AUTHOR_ID = -1;

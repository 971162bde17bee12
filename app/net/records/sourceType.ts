/** The kinds of articles. Each has its own call for the detail. */
export const sourceType = { ARTICLE: 0, SHARE: 1, INSURE: 2 } as const;

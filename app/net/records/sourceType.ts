/** The kinds of article, each with a detail service of its own. */
export const sourceType = { ARTICLE: 0, SHARE: 1, INSURE: 2 } as const;

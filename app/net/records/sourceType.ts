/** The kinds of articles. The path of `getDetailInfo` depends on them. */
export const sourceType = { ARTICLE: 0, SHARE: 1, INSURE: 2 } as const;

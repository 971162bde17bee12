/** The way in which a screen was opened: as a modal, or pushed on the stack. */
export const showType = { MODEL: "show-dismiss", PUSH: "push-pop" } as const;

export const navRouterType = { NONE: 0, FALLBACK: 1 } as const;

export const shareEntityType = { NONE: 0, H5: 1, MINI_PROGRAM: 2 } as const;

/** The kinds of records that the search screen finds. */
export const globalSearchType = { service: 1, education: 2, liveshow: 3, activity: 4, customer: 5, news: 6, study: 7 } as const;

/** The entries that an enterprise can add to the older home page's menu. */
export const homeTabType = {
  MICRO_MARKETING: 1,
  WX_CIRCLE_HELPER: 2,
  POSTER: 3,
  OWNER_CONTENT: 4,
  CONSULT: 5,
  ACTIVITY: 6,
  SHARE: 7,
  CONFIG: 8,
} as const;

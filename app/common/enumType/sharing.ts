export const sharePlatform = { QQ: 0, WX: 2, WX_CIRCLE: 3, SMS: 6 } as const;

/** The kind of content behind a shared link or mini-program card. */
export const shareRegisterSource = {
  PRODUCT: 1,
  INFORMATION: 2,
  ACTIVITY: 3,
  PERSONAL_CARD: 4,
  FORWARD_ASSISTANT: 5,
  FINANCIAL_NEWSPAPER: 6,
  MICRO_MARKETING: 7,
  ASSET: 8,
  LM: 9,
  INS: 10,
  TEACH: 11,
  LIVE_SHOW: 12,
  TEACHSERIES: 13,
} as const;

/** The shareable pages on the enterprise's H5 site. */
export const SharePage = {
  ADVISOR: "/share/adviser",
  DISCOVER_ASK: "/share/discoverAsk",
  DISCOVER_NEWS: "/share/discoverNews",
  INS_PRODUCT: "/share/insProduct",
  INS_PROPOSAL: "/share/insProposal",
  INVESTOR_TRAIN: "/share/investorTrain",
  LM_PRODUCT: "/share/lmProduct",
  MORNING_PAGER: "/share/morningPaper",
  PRODUCT: "/share/product",
  ASSISTANT: "/share/assistant",
  COOPERATE: "/share/cooperateShareOut",
  PRODUCTV2: "/share/productCus",
  WEALTH_DETAIL: "/share/wealthNews",
  SHORT_VIDEO: "/share/shotVideo",
  LIVE_SHOW: "/share/liveTelecast",
} as const;

/** The channel through which a visitor came. */
export const enterSource = { APP: 1, OFFICIAL: 2, SAAS: 3, MINI: 4 } as const;

/** The kinds of item in the feed of today's moments. */
export const MEDIA_TYPE = {
  PICTURE: "PICTURE",
  GENE_ARTICLE: "GENE_ARTICLE",
  HEADLINE: "HEADLINE",
  TEACH: "TEACH",
  LIVE: "LIVE",
  ARTICLE: "ARTICLE",
} as const;

export const MarketingPageCardStyle = { Business: 0, Simple: 1, Selfdom: 2, Minimalism: 3, NoLogoBusiness: 4 } as const;

export type MarketingPageCardStyle = (typeof MarketingPageCardStyle)[keyof typeof MarketingPageCardStyle];

/** The purpose of the product picker. It determines which products the picker offers and where it saves the choice. */
export const type = {
  kro: 1,
  ins: 2,
  business: 3,
  activity: 4,
  morningPaper: 5,
  forwardAssist: 6,
  shortVideo: 7,
  content: 8,
} as const;

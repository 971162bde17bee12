import { screenName } from "../screenName";

/** The way in which a banner names its target: an object chosen from a list, or a manually entered link. */
export const InputType = { SELECT: 1, INPUT: 2 } as const;

/** The kind of object that a banner opens. */
export const BannerType = {
  PRODUCT: 1,
  PRODUCT_INS: 2,
  PRODUCT_MARKETING: 3,
  PRODUCT_CONTENT: 4,
  PRODUCT_COURSE: 5,
  PRODUCT_OFFICIAL: 6,
  PRODUCT_TRANS: 7,
  INVESTOR_TRAINING: 8,
  LIVE_SHOW: 9,
} as const;

export type BannerObjectType = (typeof BannerType)[keyof typeof BannerType];

/** The kinds of manually entered links: the path that identifies the kind, and the screen for its links. */
export const bannerType = {
  PRODUCT: { value: "/productdetails", screen: screenName.SERVICE_DETAIL },
  INFORMATION: { value: "/informationdetails" },
  RESOURCE: { value: "/resourcedetails" },
  INSTITUTE: { value: "/institutedetails" },
  INSURANCE: { value: "/serverDetailSub" },
} as const;

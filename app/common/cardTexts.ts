import type { User } from "./User";

/** The fields that an adviser fills in for the business card, besides the e-mail address. */
export const cardTexts = [
  "positionDesc",
  "weChatID",
  "cardEnterpirseAddress",
  "specialty",
  "introduction",
  "honors",
  "assetsManagement",
  "customerNum",
] as const satisfies (keyof User)[];

export type CardText = (typeof cardTexts)[number];

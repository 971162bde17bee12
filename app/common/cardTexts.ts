import type { User } from "./User";

/** What an adviser writes on the business card, beside the e-mail address. */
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

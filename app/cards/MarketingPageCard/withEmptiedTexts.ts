import type { User } from "@/common/User";

const texts = [
  "positionDesc",
  "weChatID",
  "email",
  "cardEnterpirseAddress",
  "introduction",
  "specialty",
  "honors",
  "assetsManagement",
] as const satisfies (keyof User)[];

/**
 * The server's record of the adviser, for `userActions.reset`: a text that was emptied on the card may come back as
 * null, which counts there as not told, and the old one would stay.
 */
export const withEmptiedTexts = <Told extends Partial<User>>(told: Told): Told => ({
  ...told,
  ...Object.fromEntries(texts.filter((text) => told[text] === null).map((text) => [text, ""])),
});

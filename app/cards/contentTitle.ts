import { enumType } from "@/common/enumType";
import type { Realm } from "@/common/enumType/realms";
import { asString } from "@/common/outsideValues";

/** For each place in the app, the kinds of content that are shown with the name of their kind instead of a title. */
const untitled = {
  ownShares: ["MICROMARKETING", "CONTENT", "POSTER"],
  pathSource: ["MICROMARKETING", "TEACHSERIES"],
  pathDialog: ["MICROMARKETING", "TEACHSERIES", "CARD", "POSTER"],
} satisfies Record<string, Realm[]>;

/** Returns the title of what was opened or forwarded, or the name of its kind. */
export function contentTitle(place: keyof typeof untitled, realm = "", title?: unknown): string | undefined {
  const isUntitled = untitled[place].some((one) => one === realm);
  return isUntitled ? enumType.PIE_TYPE_ENUMS[realm] || enumType.TrackType[realm] : asString(title);
}

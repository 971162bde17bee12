import { asString } from "@/common/asString";
import { enumType } from "@/common/enumType";
import type { Realm } from "@/common/enumType/realms";

/** What goes by the name of its kind there, whatever its title. */
const untitled = {
  ownShares: ["MICROMARKETING", "CONTENT", "POSTER"],
  pathSource: ["MICROMARKETING", "TEACHSERIES"],
  pathDialog: ["MICROMARKETING", "TEACHSERIES", "CARD", "POSTER"],
} satisfies Record<string, Realm[]>;

/** The title of what was looked at or passed on, for places that don't tell its kind. */
export function contentTitle(place: keyof typeof untitled, realm = "", title?: unknown): string | undefined {
  const isUntitled = untitled[place].some((one) => one === realm);
  return isUntitled ? enumType.PIE_TYPE_ENUMS[realm] || enumType.TrackType[realm] : asString(title);
}

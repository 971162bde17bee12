import { screenName } from "@/common";
import { decodeAction } from "@/links/decodeAction";
import type { CoverEntry } from "../../engine/CardConfig";

/** For whoever can't see the picture: descriptions don't say what is on it, but its link leads to a screen with a title. */
export function coverName({ action }: CoverEntry, position: number): string {
  const { screen } = decodeAction(action ?? "action://");
  return (screen && screenName.SCREEN_TITLE[screen]) || `推荐内容${position + 1}`;
}

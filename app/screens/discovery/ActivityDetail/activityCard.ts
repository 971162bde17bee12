/*
 * Builds what is shared for an activity: title, text, picture and link, plus a mini-program page
 * if the card is to open one.
 */
import type { StartedShareContext } from "@/cards/sharing/StartedShareContext";
import { enumType } from "@/common";
import { inCardSize } from "@/components/Share/shareMiniProgram";
import type { ApiResult } from "@/net/call";
import type { Activity } from "@/net/records/Activity";
import type { SharedCard } from "@/screen/services/SharedCard";
import { sceneOrigin, shareOrigin } from "@/screen/services/shareOrigin";
import { ACTIVITY_PAGE } from "../parts/activityPage";

interface ActivityCardOptions extends StartedShareContext {
  /** True for a card that opens the mini-program, false for a link. */
  isForMiniProgram: boolean;
}

const source = enumType.shareRegisterSource.ACTIVITY;

/** Returns the card with which an activity is shared. */
export async function activityCard(
  activity: Activity,
  { user, share, isForMiniProgram }: ActivityCardOptions,
): Promise<ApiResult<SharedCard>> {
  const { no, name: title, summary: text, pictureUrl: img } = activity;
  // Created for both kinds, since a mini-program card carries the link as well.
  const url = await share.link(enumType.SharePage.DISCOVER_ASK, { ...shareOrigin(no, source, user), title });
  if (!isForMiniProgram) return { success: true, data: { share, title, text, img, url } };
  // `refusal` is the reply without its data. It is returned if there is no page, so the caller
  // gets the server's message and no half-finished card.
  const { data: page, ...refusal } = await share.miniProgramPath(ACTIVITY_PAGE, sceneOrigin(no, source, title, user));
  return page ? { success: true, data: { share, title, text, img: inCardSize(img), url, page } } : refusal;
}

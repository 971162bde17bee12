import { screenName } from "@/common";
import type { ApiResult } from "@/net/call";
import type { Headline } from "@/net/records/Headline";
import type { Screen } from "@/uiKit";

/** The server's reply with the newest morning paper, if one has been published. */
type LatestHeadlineReply = ApiResult<{ headline?: Headline }>;

/** Opens the newest morning paper, unless another screen is in front. Ignores a failed reply, whose error has already been shown. */
export function openLatestHeadline(
  screen: Pick<Screen, "pushModal" | "showToast" | "isInFront">,
  { success, data }: LatestHeadlineReply,
): void {
  if (!screen.isInFront) return;
  if (data?.headline) screen.pushModal(screenName.LEADS_HEADLINE, { id: data.headline.id });
  else if (success) screen.showToast("暂无新发布早报");
}

import { screenName } from "@/common";
import type { ApiResult } from "@/net/call";
import type { Headline } from "@/net/records/Headline";
import type { Screen } from "@/uiKit";

/** What the platform says of the newest morning paper. */
export type LatestHeadlineReply = ApiResult<{ headline?: Headline }>;

/** Opens the paper by which advisers win visitors, unless they have gone on meanwhile. A failed call has been told already. */
export function openLatestHeadline(
  screen: Pick<Screen, "pushModal" | "showToast" | "isInFront">,
  { success, data }: LatestHeadlineReply,
): void {
  if (!screen.isInFront) return;
  if (data?.headline) screen.pushModal(screenName.LEADS_HEADLINE, { id: data.headline.id });
  else if (success) screen.showToast("暂无新发布早报");
}

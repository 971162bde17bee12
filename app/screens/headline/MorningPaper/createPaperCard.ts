/*
 * Builds the card for sharing a paper. It starts a share and shapes that share's page while the
 * texts load from the server, then joins both into one card. Missing texts have local substitutes,
 * but without a page there is no card.
 */
import { paperPage, paperText } from "@/cards/feed/sharing/paperPage";
import { api } from "@/common";
import type { User } from "@/common/User";
import type { ApiResult } from "@/net/call";
import { normalizeReply } from "@/net/normalizeReply";
import type { SharedCard } from "@/screen/services/SharedCard";
import type { StartedShare } from "@/screen/services/StartedShare";
import type { PaperParts } from "./paperBlocks";

interface PaperCardOptions {
  parts: PaperParts;
  user: User;
  start: () => Promise<StartedShare>;
}

/**
 * Returns the WeChat card that links to the paper. Fails if the adviser has hidden the advertisement, but the server can't
 * hide it on the shared page.
 */
export async function createPaperCard({ parts: { headline, hidesBanner }, user, start }: PaperCardOptions): Promise<ApiResult<SharedCard>> {
  const { id, title = "", avatar, calendarSmall } = headline;
  const createPage = async () => {
    // The share must exist first, because its id is the `parentId` of the hide request.
    const share = await start();
    // Sends no request unless the banner is hidden.
    const isReady =
      !hidesBanner || normalizeReply(await api.transformModuleHideState({ type: "ADSHOW", headlineId: id, parentId: share.id })).success;
    return isReady ? { share, url: await share.link(...paperPage(headline, user)) } : undefined;
  };
  const [page, texts] = await Promise.all([createPage(), api.searchCardShareCopywritingConfig()]);
  if (!page) return { success: false, msg: "广告隐藏失败，请重新转发" };
  const { morningPaperShareDesc, morningPaperSharePicUrl } = (texts.success && texts.data) || {};
  // The function inserts the name literally; in a plain replacement string, a name containing "$&"
  // would be expanded.
  const text = morningPaperShareDesc?.replaceAll("##name##", () => user.name) || paperText;
  return { success: true, data: { ...page, title, text, img: morningPaperSharePicUrl || avatar || calendarSmall } };
}

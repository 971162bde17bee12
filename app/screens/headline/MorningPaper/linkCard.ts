import { paperPage, paperText } from "@/cards/feed/sharing/paperPage";
import { api } from "@/common";
import type { User } from "@/common/User";
import type { StartedShare } from "@/screen/services/StartedShare";
import type { PaperParts } from "./paperBlocks";

/** The link to the paper with what a chat shows of it. The share's own page goes without an advertisement that the adviser has hidden. */
export async function linkCard(share: StartedShare, { headline, hidesBanner }: PaperParts, user: User) {
  const { id, title = "", avatar, calendarSmall } = headline;
  const [url, texts] = await Promise.all([
    share.link(...paperPage(headline, user)),
    api.searchCardShareCopywritingConfig(),
    hidesBanner && api.transformModuleHideState({ type: "ADSHOW", headlineId: id, parentId: share.id }),
  ]);
  const { morningPaperShareDesc, morningPaperSharePicUrl } = (texts.success && texts.data) || {};
  const text = morningPaperShareDesc?.replaceAll("##name##", () => user.name) || paperText;
  return { success: true, data: { share, title, url, text, img: morningPaperSharePicUrl || avatar || calendarSmall } };
}

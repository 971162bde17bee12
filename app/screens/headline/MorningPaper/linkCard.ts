/*
 * Builds the card for a paper's link. Starting the share and loading the texts run side by side,
 * and the card combines the resulting address with the server's texts or their local substitutes.
 */
import { paperPage, paperText } from "@/cards/feed/sharing/paperPage";
import { api } from "@/common";
import type { User } from "@/common/User";
import type { SharedCard } from "@/screen/services/SharedCard";
import type { StartedShare } from "@/screen/services/StartedShare";
import type { PaperParts } from "./paperBlocks";

interface Wish {
  parts: PaperParts;
  user: User;
  start: () => Promise<StartedShare>;
}

/** The link to the paper with what a chat shows of it. The share's own page goes without an advertisement that the adviser has hidden. */
export async function linkCard({ parts: { headline, hidesBanner }, user, start }: Wish): Promise<{ success: true; data: SharedCard }> {
  const { id, title = "", avatar, calendarSmall } = headline;
  const shapePage = async () => {
    const share = await start();
    if (hidesBanner) await api.transformModuleHideState({ type: "ADSHOW", headlineId: id, parentId: share.id });
    return { share, url: await share.link(...paperPage(headline, user)) };
  };
  const [page, texts] = await Promise.all([shapePage(), api.searchCardShareCopywritingConfig()]);
  // A failed reply becomes an empty object, so the text and the picture below use their fallbacks.
  const { morningPaperShareDesc, morningPaperSharePicUrl } = (texts.success && texts.data) || {};
  const text = morningPaperShareDesc?.replaceAll("##name##", () => user.name) || paperText;
  // `||` also skips empty strings: the server's picture comes first, then the avatar, then the
  // small calendar picture.
  return { success: true, data: { ...page, title, text, img: morningPaperSharePicUrl || avatar || calendarSmall } };
}

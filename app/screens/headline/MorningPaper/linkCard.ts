import { api, enumType } from "@/common";
import type { User } from "@/common/User";
import { shareOrigin } from "@/screen/services/shareOrigin";
import type { StartedShare } from "@/screen/services/StartedShare";
import type { PaperParts } from "./paperBlocks";

const TEXT = "您的理财师已为您准备好了一份精品财经早报，赶快点击查看财经要闻吧！";

/** The link to the paper with what a chat shows of it. The share's own page goes without an advertisement that the adviser has hidden. */
export async function linkCard(share: StartedShare, { headline, hidesBanner }: PaperParts, user: User) {
  const { id, title, avatar, calendarSmall } = headline;
  const { MORNING_PAGER } = enumType.SharePage;
  const [url, texts] = await Promise.all([
    share.link(MORNING_PAGER, { ...shareOrigin(id, enumType.shareRegisterSource.FINANCIAL_NEWSPAPER, user), title }),
    api.searchCardShareCopywritingConfig(),
    hidesBanner && api.transformModuleHideState({ type: "ADSHOW", headlineId: id, parentId: share.id }),
  ]);
  const { morningPaperShareDesc, morningPaperSharePicUrl } = (texts.success && texts.data) || {};
  const text = morningPaperShareDesc?.replaceAll("##name##", () => user.name) || TEXT;
  return { success: true, data: { title, url, text, img: morningPaperSharePicUrl || avatar || calendarSmall } };
}

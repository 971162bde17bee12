import { enumType } from "@/common";
import type { User } from "@/common/User";
import type { ApiResult } from "@/net/call";
import type { ShareRecord } from "@/net/records/ShareRecord";
import { shareOrigin } from "@/screen/services/shareOrigin";
import type { StartedShare } from "@/screen/services/StartedShare";
import type { HeadlinePosterData } from "./HeadlinePosterData";

const { SharePage, shareRegisterSource } = enumType;

/** A block of the paper leads to the whole paper, a picture from the moments to the adviser's own page. */
export async function posterCode(data: HeadlinePosterData, share: StartedShare, user: User): Promise<ApiResult<string>> {
  if (data.posterType) return share.adviserCode(user);
  const { id, title } = data.headlineOrigin;
  const params = { ...shareOrigin(id, shareRegisterSource.FINANCIAL_NEWSPAPER, user), title };
  return share.linkCode(SharePage.MORNING_PAGER, params);
}

/** What the platform keeps of the shared picture. */
export const posterRecord = (data: HeadlinePosterData): Omit<ShareRecord, "type" | "id"> =>
  data.posterType
    ? { "respondent.realm": "CONTENT", "respondent.entityId": data.itemId, title: "", "association.realm": "PICTURE" }
    : { "respondent.realm": "HEADLINE", "respondent.entityId": data.headlineOrigin.id, title: data.headlineOrigin.title };

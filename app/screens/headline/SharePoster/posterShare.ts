import { paperPage } from "@/cards/feed/sharing/paperPage";
import type { User } from "@/common/User";
import type { ApiResult } from "@/net/call";
import type { ShareDetails, StartedShare } from "@/screen/services/StartedShare";
import type { HeadlinePosterData } from "./HeadlinePosterData";

/** A block of the paper leads to the whole paper, a picture from the moments to the adviser's own page. */
export async function posterCode(data: HeadlinePosterData, share: StartedShare, user: User): Promise<ApiResult<string>> {
  if (data.posterType) return share.adviserCode(user);
  return share.linkCode(...paperPage(data.headlineOrigin, user));
}

/** What the platform keeps of the shared picture. */
export const posterRecord = (data: HeadlinePosterData): ShareDetails =>
  data.posterType
    ? { "respondent.realm": "CONTENT", "respondent.entityId": data.itemId, title: "", "association.realm": "PICTURE" }
    : { "respondent.realm": "HEADLINE", "respondent.entityId": data.headlineOrigin.id, title: data.headlineOrigin.title };

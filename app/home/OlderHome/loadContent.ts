import { api, listOf } from "@/common";
import type { SignedIn } from "@/common/User";
import { answerOf, type AnyReply, type Brought } from "@/net/answerOf";
import type { HomeIndex } from "@/net/calls/configuration";
import type { AffairsProduct } from "@/net/records/AffairsProduct";
import type { ArticleRow } from "@/net/records/Article";
import type { EducationCourse } from "@/net/records/EducationCourse";
import type { InsuranceProduct } from "@/net/records/InsuranceProduct";
import type { LiveShow } from "@/net/records/LiveShow";

/** What stands below the banners. A list whose call has failed is empty. */
export interface HomeContent extends HomeIndex {
  insuranceList?: InsuranceProduct[];
  transactionList?: AffairsProduct[];
  contentList?: ArticleRow[];
  investorEducationList?: EducationCourse[];
  recommendLiveShow?: LiveShow;
}

/** How many rows a list of the page has. */
const ROWS = 3;

type Tell = (msg?: string) => void;

/** Everything at once: the page changes when the last of it has come. `tell` hears why something is missing. */
export async function loadContent({ user: { entId, id: userId }, token }: SignedIn, tell: Tell): Promise<HomeContent> {
  const page = { pageNo: 1, pageSize: ROWS };
  const [index, insuranceList, transactionList, contentList, investorEducationList, recommendLiveShow] = await Promise.all([
    brought(api.index({ token }), tell),
    brought(api.hotInsurance({ entId, ...page }), tell),
    brought(api.queryRecommond({ entId, userId, ...page, toChannel: 1 }), tell),
    brought(api.getContentList(page), tell),
    brought(api.investorEducationIndex({ entId }), tell),
    brought(api.recommendLiveShow(), tell),
  ]);
  return {
    ...index,
    insuranceList: listOf(insuranceList).slice(0, ROWS),
    transactionList: listOf(transactionList).slice(0, ROWS),
    contentList: listOf(contentList).slice(0, ROWS),
    investorEducationList: listOf(investorEducationList),
    recommendLiveShow,
  };
}

async function brought<Reply extends AnyReply>(asked: Promise<Reply>, tell: Tell): Promise<NonNullable<Brought<Reply>> | undefined> {
  const { success, msg, data } = answerOf(await asked);
  if (!success) tell(msg);
  return success ? data : undefined;
}

import { api, asArray } from "@/common";
import type { SignedIn } from "@/common/User";
import type { HomeIndex } from "@/net/calls/configuration";
import { Query } from "@/net/Query";
import type { AffairsProduct } from "@/net/records/AffairsProduct";
import type { ArticleSummary } from "@/net/records/Article";
import type { EducationCourse } from "@/net/records/EducationCourse";
import type { InsuranceProduct } from "@/net/records/InsuranceProduct";
import type { LiveShow } from "@/net/records/LiveShow";

/** The content below the banners. */
export interface HomeContent extends HomeIndex {
  insuranceList: InsuranceProduct[];
  transactionList: AffairsProduct[];
  contentList: ArticleSummary[];
  investorEducationList: EducationCourse[];
  recommendLiveShow?: LiveShow;
}

/** The number of rows in a list. */
const ROW_COUNT = 3;
const page = { pageNo: 1, pageSize: ROW_COUNT };

export const contentQueries = (signedIn: () => SignedIn) => ({
  index: new Query(() => api.index({ token: signedIn().token })),
  insurances: new Query(() => api.hotInsurance({ entId: signedIn().user.entId, ...page })),
  affairs: new Query(() => {
    const { entId, id: userId } = signedIn().user;
    return api.queryRecommond({ entId, userId, ...page, toChannel: 1 });
  }),
  articles: new Query(() => api.getContentList(page)),
  courses: new Query(() => api.investorEducationIndex({ entId: signedIn().user.entId })),
  liveShow: new Query(() => api.recommendLiveShow()),
});

/** Returns undefined until every query has succeeded or failed, so that the page doesn't jump. */
export function contentOf(queries: ReturnType<typeof contentQueries>): HomeContent | undefined {
  if (Object.values(queries).some((query) => query.getState().isPending)) return undefined;
  const { index, insurances, affairs, articles, courses, liveShow } = queries;
  return {
    ...index.data,
    insuranceList: asArray(insurances.data).slice(0, ROW_COUNT),
    transactionList: asArray(affairs.data).slice(0, ROW_COUNT),
    contentList: asArray(articles.data).slice(0, ROW_COUNT),
    investorEducationList: asArray(courses.data),
    recommendLiveShow: liveShow.data,
  };
}

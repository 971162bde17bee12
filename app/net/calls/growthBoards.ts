import { type ApiResult, type ArgsOf, type Call, changes, get, type NoParams, type Paging, returnsList, saves, v3 } from "../call";
import type { GraphInvestor, GraphInvestorDetail } from "../records/GraphInvestor";
import type { Id } from "../records/Id";
import type { Page } from "../records/Page";
import type { TalentMessage, TalentRank } from "../records/TalentRank";

/** An adviser in the relationship graph. */
interface GraphAdviser {
  /** The adviser's `outId`. */
  advisorId: string;
  /** The enterprise's id. */
  groupId: number;
}

interface InvestorRef extends GraphAdviser {
  /** The investor's `nodeId`. */
  investorId: string;
}

/** Returns the visitor's record directly, not in the field `param`. If the request has failed, `success` is false. */
const getMarketingDetail: Call<ArgsOf<InvestorRef>, GraphInvestorDetail & Pick<ApiResult, "msg"> & { success?: false }> = {
  transport: "get",
  path: "v1/marketing/detail",
  options: { base: "zvkgApi" },
};

/**
 * The talent board and the relationship graph of visitors. In the calls for the graph, `day` and `days` are periods of 1, 7,
 * 30, 90 or 180 days, or -1 for all time.
 */
export const growthBoards = {
  /** Returns the board of a day, "YYYY-MM-DD". */
  getRankList: get<{ day: string }, TalentRank>("/api/v1/user/rank"),
  /** Returns the total number of the adviser's visitors. */
  getRankTotal: get<NoParams, number>("/api/v1/user/rank/total"),
  getRankMessage: changes(get<Paging, Page<TalentMessage>>("/api/v1/user/rank/message")),
  /** Returns whether there are new messages for the adviser. */
  getRankMessageNews: changes(get<NoParams, boolean>("/api/v1/user/rank/message/new")),
  setRankPraise: saves(v3<{ day: string; receiverId: Id }>("/api/v1/user/rank/favorite", { dataType: "json" }), "getRankList"),
  /** `ratio` is the share of colleagues with a lower score, as a text with "%". */
  getMarketingInvestorInfluenceScore: get<[], { score?: number; ratio?: string }>("/api/v1/investor/influenceScore", {
    record: () => ({}),
  }),
  getWechatInfoIdByUnionId: get<[unionid: string], string>("/api/v1/investor/getWechatInfoId", { record: (unionid) => ({ unionid }) }),
  getMarketingExpandSubGraphZvkg: returnsList(
    get<GraphAdviser & { nodeId: string }, GraphInvestor[]>("v1/marketing/expandSubGraph", {
      base: "zvkgApi",
    }),
  ),
  getMarketingDetail,
  /** Returns the number of visitors for each of the `days`, which are joined by commas. */
  getHighValueDayCount: get<GraphAdviser & { days: string }, Record<string, number>>("v1/marketing/highValue/day/count", {
    base: "zvkgApi",
  }),
  getHighValueDay: get<GraphAdviser & { day: number } & Paging, Page<GraphInvestor>>("v1/marketing/highValue/day", { base: "zvkgApi" }),
};

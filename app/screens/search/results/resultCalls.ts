import { api, enumType } from "@/common";
import type { RecordOf } from "@/components/paging/ListCall";
import type { ApiResult } from "@/net/call";
import type { SearchType } from "@/net/records/SearchSection";
import type { ResultKind } from "./Results";

const { service, education, liveshow, activity, customer, news, study } = enumType.globalSearchType;

/** A list would find no rows in the replies of another service. */
type PlatformCall = (query: never) => Promise<ApiResult>;

/** What a list is given to bring the matches page by page. */
interface ListSettings {
  api: PlatformCall;
  param: object;
  canRefresh?: boolean;
  shouldLoadMore?: boolean;
}

/** Checks the query against the call. */
const asking = <Call extends PlatformCall>(call: Call, param: RecordOf<Call>): ListSettings => ({ api: call, param });

const single = (type: SearchType) => (queryString: string) => asking(api.searchSingle, { queryString, type });

export const resultCalls: Readonly<Record<ResultKind, (keyword: string, entId: number) => ListSettings>> = {
  // The server has one page of services and no more.
  [service]: (keyword) => ({ ...single(service)(keyword), canRefresh: false, shouldLoadMore: false }),
  [education]: (title, entId) => asking(api.investorEducationList, { title, entId }),
  [liveshow]: (title) => asking(api.liveShowList, { title }),
  [activity]: single(activity),
  [customer]: single(customer),
  [news]: single(news),
  [study]: single(study),
  disclosure: (productName) => asking(api.searchPrdDisclosure, { productName }),
};

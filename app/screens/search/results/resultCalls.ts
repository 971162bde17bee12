import { api, enumType } from "@/common";
import type { RecordOf } from "@/components/paging/ListCall";
import type { ApiResult } from "@/net/call";
import type { SearchType } from "@/net/records/SearchSection";
import type { ResultKind } from "./Results";

const { service, education, liveshow, activity, customer, news, study } = enumType.globalSearchType;

/** A call of the platform. The list can't read the replies of other services. */
type PlatformCall = (query: never) => Promise<ApiResult>;

/** The props of the `FlatList` that loads the results. */
interface ListProps {
  api: PlatformCall;
  param: object;
  canRefresh?: boolean;
}

/** Lets the compiler check the parameters against the call. */
const listProps = <Call extends PlatformCall>(call: Call, param: RecordOf<Call>): ListProps => ({ api: call, param });

const single = (type: SearchType) => (queryString: string) => listProps(api.searchSingle, { queryString, type });

export const resultCalls: Readonly<Record<ResultKind, (keyword: string, entId: number) => ListProps>> = {
  [service]: (keyword) => ({ ...single(service)(keyword), canRefresh: false }),
  [education]: (title, entId) => listProps(api.investorEducationList, { title, entId }),
  [liveshow]: (title) => listProps(api.liveShowList, { title }),
  [activity]: single(activity),
  [customer]: single(customer),
  [news]: single(news),
  [study]: single(study),
  disclosure: (productName) => listProps(api.searchPrdDisclosure, { productName }),
};

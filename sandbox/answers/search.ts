import { enumType } from "@/common/enumType";
import type { search as calls } from "@/net/calls/search";
import type { Matches, SearchType } from "@/net/records/SearchSection";
import type { Service } from "@/net/records/Service";
import type { RequestContext } from "../platform/RequestContext";
import type { Product } from "../seed/products";
import { listedActivities } from "../selectors/activities";
import { publishedArticles } from "../selectors/articles";
import { queryCustomers } from "../selectors/customerQuery";
import { customersOf } from "../selectors/customers";
import { categoryOf, isListed } from "../selectors/products";
import { activityRecord } from "./activities/activities";
import { affairsRow } from "./affairs";
import { answersFor } from "./answersFor";
import { articleRow } from "./articles";
import { courseRow } from "./college/courseRow";
import { customerRow } from "./customers/customerRecord";
import { educationTitled } from "./education/education";
import { insuranceProduct } from "./insurance/insurance";
import { liveShowsTitled } from "./liveShows";
import { investmentRow } from "./products/investmentRecord";

const { service, education, liveshow, activity, customer, news, study } = enumType.globalSearchType;
const { INVEST_SERVICE, TRANSACTION_SERVICE, INS_SERVICE, INVEST_SERVICE_NEW } = enumType.productFirstProperty;

/** Number of matches in each section. */
const MAX_MATCHES = 3;

export const search = answersFor<typeof calls>({
  searchAll: ({ queryString = "" }, request) =>
    kinds
      .map(([type, name, find]) => ({ type, name, found: find(queryString, request) }))
      .filter(({ found }) => found.length > 0)
      .map(({ found, ...kind }) => ({
        ...kind,
        data: found.slice(0, MAX_MATCHES),
        hasMore: found.length > MAX_MATCHES,
        totalCount: found.length,
      })),

  searchSingle({ queryString = "", type: requestedType }, request) {
    const [, , find] = kinds.find(([type]) => type === Number(requestedType)) ?? [];
    return request.rowsPage(find?.(queryString, request) ?? []);
  },
});

type Find<Type extends SearchType = SearchType> = (keyword: string, request: RequestContext) => Matches[Type][];

/** The kinds of records that the search finds, in the order of their sections. */
const kinds: readonly (readonly [type: SearchType, name: string, find: Find])[] = [
  [service, "服务", services],
  [customer, "客户", customers],
  [activity, "活动", activities],
  [news, "资讯", articles],
  [liveshow, "直播", liveShowsTitled],
  [education, "财商Club", educationTitled],
  [study, "课程", courses],
];

function services(keyword: string, request: RequestContext): Service[] {
  return request.state.products
    .filter((product) => product.name.includes(keyword) && isListed(product))
    .map((product) => serviceRow(product, request));
}

function serviceRow(product: Product, request: RequestContext): Service {
  const { name: categoryName, property } = categoryOf(request.state, product);
  switch (product.family) {
    case INS_SERVICE:
      return { ...insuranceProduct(product, request), firstProperty: INS_SERVICE, categoryName, showRate: true };
    case TRANSACTION_SERVICE:
      return { ...affairsRow(product, request), firstProperty: TRANSACTION_SERVICE, categoryName };
    case INVEST_SERVICE_NEW:
      return { ...investmentRow(product, request), firstProperty: INVEST_SERVICE_NEW, categoryName, property };
    default:
      return { ...investmentRow(product, request), firstProperty: INVEST_SERVICE, categoryName };
  }
}

function customers(keyWord: string, request: RequestContext) {
  const { state, adviser } = request;
  return queryCustomers(state, customersOf(state, adviser.id), { keyWord }).map((found) => customerRow(found, request));
}

function activities(keyword: string, request: RequestContext) {
  return listedActivities(request.state)
    .filter(({ name }) => name.includes(keyword))
    .map((found) => activityRecord(found, request));
}

function articles(keyword: string, request: RequestContext) {
  return publishedArticles(request.state)
    .filter(({ title }) => title.includes(keyword))
    .map((found) => articleRow(found, request));
}

function courses(keyword: string, request: RequestContext) {
  return request.state.courses.filter(({ title }) => title.includes(keyword)).map((found) => courseRow(found, request));
}

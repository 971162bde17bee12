/*
 * Describes the calls about the visitors of an adviser: lists, profiles, relay paths, tags,
 * tracking and interests. Queries are built with `get`, changes with `v3` inside `saves`, which
 * also receives the names of the queries whose data the change affects. The calls for interests go
 * to a base of their own, `recoApi`, and identify a person by `unionId` or the adviser by
 * `ownerId`, not by `wechatInfoId`.
 */
import { get, returnsList, type Paging, saves, v3 } from "../call";
import type { ClueTracking, NewClueTracking } from "../records/Clue";
import type { Id } from "../records/Id";
import type { Page } from "../records/Page";
import type { RelayPath, RelayStep } from "../records/RelayPath";
import type { Visitor, VisitorProfile } from "../records/Visitor";
import type { VisitorTag, VisitorTagCategory } from "../records/VisitorTag";
import { communicationCalls } from "./communication";

/**
 * Serves the list of all visitors as well as that of today's new ones. The name and the sort order
 * can both be left out.
 */
interface VisitorQuery extends Paging {
  wechatName?: string;
  sortBy?: "latestAccess" | "accessTime" | "accessCount" | "trustRank";
}

/** Identifies a visitor by their WeChat record on the marketing service. */
interface VisitorRef {
  wechatInfoId: string;
}

interface WechatUser {
  /** Missing if the caller knows only the visitor's `wechatId`. */
  unionId?: string;
}

/** The JSON text of a list of `VisitorPreference`. */
type PreferencesText = string;

/**
 * Binding or unbinding a tag alters the replies of both queries, so both changes pass this list to
 * `saves`. `as const` keeps the exact names, which `ChangedCall` in `catalogue.ts` compares with
 * the catalogue.
 */
const tagCalls = ["getInvestorTagList", "getInvestorTagCategoryList"] as const;

/**
 * The three calls for interests return their lists as JSON text in `tags`, `statistic` or
 * `products`. Callers must parse it, and the field may be missing.
 */
export const visitors = {
  getInvestorList: get<VisitorQuery, Page<Visitor>>("/api/v1/investor/investorList"),
  getTodayNew: get<VisitorQuery, Page<Visitor>>("/api/v1/investor/todayNew"),
  getNewAddPath: get<VisitorRef, RelayPath>("/api/v1/investor/todayNew/path"),
  getInvestorDetail: get<VisitorRef, VisitorProfile>("/api/v1/investor/detail"),
  getInvestorDetailPath: returnsList(get<VisitorRef & Paging, RelayStep[]>("/api/v1/investor/detail/path")),
  getInvestorTagList: returnsList(get<VisitorRef, VisitorTag[]>("/api/v1/investor/tag/list")),
  getInvestorTagCategoryList: returnsList(get<VisitorRef, VisitorTagCategory[]>("/api/v1/investor/tag/category/list")),
  investorTagBind: saves(v3<VisitorRef & { tagId: Id }>("/api/v1/investor/tag/bind"), ...tagCalls),
  investorTagUnbind: saves(v3<VisitorRef & { tagId: Id }>("/api/v1/investor/tag/unbind"), ...tagCalls),
  /** `investorId` is a clue's own id, or a visitor's `wechatId`. */
  getTrackingList: get<{ investorId: Id } & Paging, Page<ClueTracking>>("/api/v1/investor/tracking/list/owner"),
  addClueInvestorTracking: saves(v3<NewClueTracking>("/api/v1/investor/tracking", { dataType: "json" }), ...communicationCalls),
  getUserPrefer: get<WechatUser, { tags?: PreferencesText }>("/api/marketing/v1/user/preferdomain", { base: "recoApi" }),
  /** Returns the interests of all visitors of the adviser. */
  marketingUserPreferNum: get<{ ownerId: Id }, { statistic?: PreferencesText }>("/api/marketing/v1/user/preferstatic", { base: "recoApi" }),
  marketingUserPreferProduct: get<WechatUser & { entId?: number }, { products?: PreferencesText }>("/api/marketing/v1/user/preferproduct", {
    base: "recoApi",
  }),
};

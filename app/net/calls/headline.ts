import { get, returnsList, type NoParams, saves, v3, type WithToken } from "../call";
import type { Headline, HeadlineBlock, HeadlineComment, StockQuote } from "../records/Headline";
import type { Id } from "../records/Id";

interface HiddenModule {
  type?: string;
  headlineId: Id;
  hide?: boolean;
  /** "CALENDAR", "CARD" or "HEADLINE_URI". */
  realm?: string;
  entityId?: Id;
  /** The id of a share. The advertisement is hidden only on the page of this share. */
  parentId?: string;
}

const bannerPath = "/api/v1/headline/banner/hide";
const modulePath = "/api/v2/headline/hide";

const headlineCalls = ["getLatestHeadline", "getHeadline"] as const;

/** The morning paper. */
export const headline = {
  getLatestHeadline: get<NoParams, { headline?: Headline }>("/api/v4/headline/detail/latest"),
  getHeadline: get<{ headlineId?: Id } & WithToken, { headline?: Headline }>("api/v4/headline"),
  getHeadlineJsonByApi: returnsList(get<{ headlineId: Id }, HeadlineBlock[]>("/api/v3/h5/headline/uri/list")),
  /** Returns "PUBLISHED" if the adviser may comment on the paper. */
  getEntrusmentStatus: get<{ entrustmentType: "HEADLINE_COMMENT" }, string>("/api/v1/entrustment/query"),
  /** Returns the market indexes of a day, "YYYY-MM-DD". */
  getStock: returnsList(get<{ date: string }, StockQuote[]>("/v1/data/dash/quotation/getindex", { base: "dataApi" })),
  transformModuleHideState: saves(
    v3<HiddenModule>({
      routes: [bannerPath, modulePath],
      pick: ({ type }) => (type === "ADSHOW" ? bannerPath : modulePath),
    }),
    ...headlineCalls,
  ),
  /** Puts the item into the block with the id `uriId`. */
  replaceFinance: saves(v3<{ itemId: Id; uriId: Id } & WithToken>("/api/v1/headline/item/change"), ...headlineCalls),
  saveFinanceComment: saves(
    v3<{ itemId: Id; comment: string } & WithToken, HeadlineComment>("/api/v1/headline/item/comment"),
    ...headlineCalls,
  ),
};

/*
 * Answers the app's article requests from the sandbox state. The lists start from
 * `publishedArticles`, sort it by time with the newest first, and hand the result to the request
 * for paging. Details come from a lookup by id, which refuses the request if nothing is found. The
 * request also turns stored picture paths and content into what the app receives. Products that an
 * article recommends are resolved by `relatedProducts` and joined into one list.
 */
import { enumType } from "@/common/enumType";
import type { articles as calls } from "@/net/calls/articles";
import type { ArticleProduct, Article as ArticleRecord, ArticleSummary } from "@/net/records/Article";
import { dateTimeText, dayOf, marketingTimeText } from "../dates";
import { refuse } from "../platform/Refusal";
import type { RequestContext } from "../platform/RequestContext";
import type { Article } from "../seed/articles";
import { pictureOf } from "../seed/pictureOf";
import { articleBy, isForCustomers, publishedArticles } from "../selectors/articles";
import { answersFor } from "./answersFor";
import { relatedProducts } from "./products/relatedProducts";

const { TRANSACTION_SERVICE, INS_SERVICE, INVEST_SERVICE, INVEST_SERVICE_NEW } = enumType.productFirstProperty;

export const articles = answersFor<typeof calls>({
  listArticleCategory: (_sent, { state }) => state.articleCategories,
  getInformationCategory: (_sent, { state }) => state.articleCategories.filter(({ visible }) => visible),

  getContentList({ categoryId }, request) {
    // The id is converted because the stored `categoryId` is a number: "3" has to match 3. A
    // request without a category gets the articles of all categories.
    const matching = publishedArticles(request.state).filter((article) => !categoryId || article.categoryId === Number(categoryId));
    const rows = matching.toSorted((a, b) => b.time - a.time).map((article) => articleRow(article, request));
    return request.rowsPage(rows);
  },

  getDetailInfo: ({ value }, request) => articleRecord(articleBy(request.state, value) ?? refuse("没有该资讯信息!"), request),

  /** Returns the articles about insurance, which advisers share to find customers. */
  getArticle: (_sent, request) =>
    request.contentPage(
      publishedArticles(request.state)
        .filter(({ subscribeCategory }) => subscribeCategory === "保险")
        .toSorted((a, b) => b.time - a.time)
        .map(({ id, title, author, picture, time }) => ({
          id,
          title,
          avatar: request.picture(picture),
          timeLastUpdated: marketingTimeText(time),
          attribute: author ? { author: { name: author } } : {},
        })),
    ),

  /** All videos are the same recording in the sandbox. */
  getVideoCovers: (_sent, { origins }) => ({ videoObj: { video_url: `${origins.pagesOrigin}/media/market-review.mp4` } }),

  getGenArticleDetail({ id }, request) {
    // Destructuring needs no check for a missing article, because `refuse` throws instead of
    // returning.
    const { title, summary, author, time, content } =
      request.state.generatedArticles.find((article) => article.id === Number(id)) ?? refuse("文章已下架");
    return {
      title,
      summary,
      avatar: request.picture(pictureOf("article", title)),
      datePosted: dayOf(time),
      description: content,
      attribute: author ? { author: { name: author } } : {},
    };
  },
});

/**
 * `articles` refers to this constant before it is initialized. That works because the answers read
 * it when they are called, after the module has loaded.
 */
export const articleRow = ({ id, title, author, picture, time, subscribeCategory }: Article, request: RequestContext): ArticleSummary => ({
  id,
  title,
  author,
  pictureUrl: request.picture(picture),
  releaseTime: dateTimeText(time),
  subscribeCategory,
});

const [VALID, WITHDRAWN] = [1, 2];

function articleRecord(article: Article, request: RequestContext): ArticleRecord {
  // An article without `products` gets an empty `prds` list. The content is sent through `escape`,
  // so `<p>` travels as `%3Cp%3E` and the receiver has to unescape it.
  const { outId, title, author, picture, time, content, products = [], isWithdrawn } = article;
  return {
    outId,
    title,
    author,
    releaseTime: dateTimeText(time),
    summary: summaryOf(content),
    pictureUrl: request.picture(picture),
    content: escape(request.html(content)),
    status: isWithdrawn ? WITHDRAWN : VALID,
    shareCfg: isForCustomers(request.state, article) ? 1 : 0,
    shareConfigValue: 3,
    prds: articleProducts(products, request),
  };
}

/** The summary is the beginning of the first paragraph, up to this number of characters. */
const MAX_SUMMARY_LENGTH = 60;

/**
 * The lazy match stops at the first `</p>`, or at the end of the text if the paragraph isn't
 * closed. Tags are removed before the cut, so they don't count towards the limit and are never
 * split: `<p>Rates <b>fell</b></p><p>More</p>` gives "Rates fell". An opening tag with attributes
 * doesn't match.
 */
const summaryOf = (content: string) =>
  (/<p>([^]*?)(<\/p>|$)/.exec(content)?.[1] ?? "").replaceAll(/<[^>]*>/g, "").slice(0, MAX_SUMMARY_LENGTH);

/** Returns the products that an article recommends, with all families in one list. */
function articleProducts(ids: readonly unknown[], request: RequestContext): ArticleProduct[] {
  const requested = ids.map((prdId) => ({ prdId }));
  // Each family may be absent from the result, so each one defaults to an empty list.
  const { investList = [], instList = [], lmList = [] } = relatedProducts(requested, request);
  // Investments come first, then the `instList` and `lmList` families. An investment without a
  // `firstProperty` counts as `INVEST_SERVICE`; one with `INVEST_SERVICE_NEW` keeps its details
  // nested in `npdcVo`, while the others are spread flat.
  return [
    ...investList.map(({ firstProperty = INVEST_SERVICE, ...product }) =>
      firstProperty === INVEST_SERVICE_NEW
        ? { firstProperty, prdId: product.prdId, name: product.name, npdcVo: product }
        : { firstProperty, ...product },
    ),
    ...instList.map((product) => ({ firstProperty: INS_SERVICE, ...product })),
    ...lmList.map((product) => ({ firstProperty: TRANSACTION_SERVICE, ...product })),
  ];
}

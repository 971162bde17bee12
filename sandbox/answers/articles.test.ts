// @vitest-environment node
import { beforeEach, expect, it } from "vitest";
import { decodeEscapes } from "@/common/decodeEscapes";
import type { Article } from "@/net/records/Article";
import type { OwnerEntry } from "@/net/records/OwnerEntry";
import { articlePage } from "../pages/articlePage";
import { requestBy } from "../platform/requestBy";
import type { RequestContext } from "../platform/RequestContext";
import { example } from "../seed/examples";
import { articles } from "./articles";
import { ownerEntries } from "./ownerEntries";

const { article, withdrawnArticle, adviser, investmentProduct, affairsProduct, layoutProduct, insuranceProduct } = example;
let request: RequestContext;

// Tests here publish and archive entries, so each one starts with a request of its own.
beforeEach(() => {
  request = requestBy();
});

const read = (value: unknown) => articles.getDetailInfo!({ value: value as string }, request) as Article;
/**
 * Renders the page that customers see, from the same state that the answers use. Since more comes
 * last, it can replace the adviser: { faId: "" } opens the page without one.
 */
const pageOf = (value: string, more: object = {}) =>
  articlePage(new URLSearchParams({ value, faId: adviser.outId, ...more }), request.state, request.origins);

it("finds an article by both its ids, and marks withdrawn ones", () => {
  const found = read(article.id);
  expect(read(article.outId)).toEqual(found);
  expect(decodeEscapes(found.content!)).toContain(`<a href="${request.origins.pagesOrigin}/media/`);
  // toEqual also compares the order, so the families must come in exactly this sequence.
  expect(found.prds!.map(({ firstProperty }) => firstProperty)).toEqual([1, 4, 3, 2]);
  // A withdrawn article can still be read and only differs in its status. Just the unknown id
  // below is refused.
  expect(read(withdrawnArticle.outId).status).not.toBe(1);
  expect(pageOf(withdrawnArticle.outId)).toContain("内容已失效");
  expect(() => read("nobody's")).toThrow("没有该资讯信息!");
});

it("applies an adviser's choice for one id of an article to its other id, too", () => {
  const place = (entityId: number | string) => ({ position: "LEADS", realm: "ARTICLE", entityId });
  // A function, because the status has to be read again after the change, under both ids.
  const status = () => [article.id, article.outId].map((id) => ownerEntries.getOwnerEntryStatus!(place(id), request));
  expect(status()).toEqual(["PUBLISHED", "PUBLISHED"]);
  // Sends the outId and "false" as text. The answer must not take this non-empty text for true.
  void ownerEntries.publishOwnerEntry!({ ...place(article.outId), publish: "false" }, request);
  expect(status()).toEqual(["ARCHIVED", "ARCHIVED"]);
  expect(() => ownerEntries.publishOwnerEntry!({ ...place(withdrawnArticle.outId), publish: true }, request)).toThrow("该内容尚未推荐");

  const below = (entityId: number | string) => ({ realm: "ARTICLE", entityId });
  // Saved under the article's id but queried by its outId below, so the entry is only found if
  // both lead to the same article.
  const entry = [{ position: "ARTICLE", entity: { realm: "LM", entityId: affairsProduct.id }, positionEntity: below(article.id) }];
  void ownerEntries.setOwnerEntryBatchArticle!({ entry, positionEntity: below(article.id) }, request);
  // The query names nested fields by flat keys with dots, unlike the nested record that was saved.
  const query = { position: "ARTICLE", "positionEntity.realm": "ARTICLE", "positionEntity.entityId": article.outId };
  const { content } = ownerEntries.getMarketingList!(query, request) as { content: OwnerEntry[] };
  expect(content.map(({ entity }) => entity.entityId)).toEqual([affairsProduct.id]);
});

it("shows customers the card unless it is hidden, and each service once", () => {
  // Takes services of different families, because each has to appear on the page.
  const names = [investmentProduct, layoutProduct, affairsProduct].map(({ name }) => name);
  const page = pageOf(article.outId);
  for (const text of ["联系我", ...names]) expect(page).toContain(text);
  expect(pageOf(article.outId, { hideCard: "true" })).not.toContain("联系我");

  const insurance = pageOf("article-5");
  // Splitting gives one piece more than there are matches, so a length of 2 means that the product
  // appears exactly once.
  expect(insurance.split(`<span>${insuranceProduct.productName}`)).toHaveLength(2);
  expect(pageOf("article-5", { faId: "" })).toContain(insuranceProduct.productName);
  // This article has no services of its own, only those that the adviser recommends.
  expect(pageOf("family-trust")).toContain(layoutProduct.name);
  // Without an adviser there is nobody to recommend anything, so even the section's heading must
  // be gone.
  expect(pageOf("family-trust", { faId: "" })).not.toContain("推荐服务");
});

/*
 * Checks which screen sourceTarget returns for each realm of shared content, and which message it
 * gives when there is none. The server calls are stubbed to succeed before each test, and the
 * second test replaces some of them with failures. The helper opened reduces a result to either a
 * screen with its props or a message, so that both tests compare plain values.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { api, screenName } from "@/common";
import type { ActivityHeader } from "@/net/records/Visitor";
import { adviser } from "@tests/support/screens";
import { sourceTarget } from "./sourceTarget";

/**
 * The plus sign tests the encoding of the address for "INS": it has to arrive as "a%2Bb", since a
 * bare plus in a query can be read as a space.
 */
const user = { ...adviser, name1: "a+b" };
const context = { user, token: "t" };
const busy = { success: false, msg: "服务繁忙" };

/**
 * The extra fields are spread last, so they can also replace the respondent, as the second "ASSET"
 * row does to get the id 6.
 */
const share = (realm: string, more?: Partial<ActivityHeader>): ActivityHeader => ({
  respondent: { realm, entityId: 5 },
  title: "早安",
  ...more,
});
/**
 * A success becomes the pair of screen and props, a failure its msg.
 */
const opened = async (source: ActivityHeader) => {
  const { success, msg, data } = await sourceTarget(source, context);
  return success ? [data!.screen, data!.props] : msg;
};

// The loaded records mostly have other ids than the 5 in the share, such as 20001 for the product.
// A row that expects 20001 therefore proves that the id was taken from the reply. The list of
// plans holds only id 5, so plan 5 counts as the adviser's own and plan 6 doesn't.
beforeEach(() => {
  vi.spyOn(api, "getProductDetailByOutId").mockResolvedValue({ success: true, data: { id: 20001, name: "稳盈", newTemplate: 0 } });
  vi.spyOn(api, "getProductDetailByProductNo").mockResolvedValue({ success: true, data: { templateId: 611 } });
  vi.spyOn(api, "queryLmDetailByOutId").mockResolvedValue({ success: true, data: { id: 30001, name: "留学" } });
  vi.spyOn(api, "getAssetsList").mockResolvedValue({ success: true, data: [{ id: 5, name: "三等分" }] });
  vi.spyOn(api, "investorEducationDetail").mockResolvedValue({ success: true, data: { id: 170001, type: "TOPIC" } });
});

// The entityId is the number 5, but most screens expect the string "5", because sourceTarget
// converts it before it chooses a target. The last two rows have no id, which only their realms
// allow.
it.each<[ActivityHeader, string, object]>([
  [share("ARTICLE"), screenName.DISCOVERY_CONTENT_DETAIL, { param: { value: "5" }, type: 1 }],
  [share("ARTICLE", { field: { value: "ARTICLE_GENE_WEALTH" } }), screenName.SERVICE_WEALTH_DETAIL, { id: "5" }],
  [share("PRODUCT"), screenName.SERVICE_DETAIL, { title: "稳盈", product: { id: 20001 }, newTemplate: 0 }],
  [share("PRODUCT", { field: { value: "PRODUCT_V1" } }), screenName.SERVICE_V2_DETAIL, { product: { no: "5", templateId: 611 } }],
  [share("LM"), screenName.SERVICE_TRANSACTION_DETAIL, { title: "留学", uri: expect.stringContaining("value=30001&") }],
  [share("INS"), screenName.SERVICE_ONLINEINS, { uri: expect.stringMatching(/id=5&.*appkey=a%2Bb/) }],
  [share("TEACH"), screenName.EDUCATION_TOPIC_DETAIL, { course: { id: 170001 } }],
  [share("LIVE", { association: { realm: "CONTENT" } }), screenName.LIVE_SHOW_DETAIL, { id: "5", center: true }],
  [share("ASSET"), screenName.STRATEGY_DETAIL, { value: "5", api: api.getAssetsDetail, my: true, user, token: "t" }],
  [share("ASSET", { respondent: { realm: "ASSET", entityId: 6 } }), screenName.STRATEGY_DETAIL, { value: "6", my: false }],
  [{ respondent: { realm: "MICROMARKETING" } }, screenName.LEADS_CARD, context],
  [{ respondent: { realm: "TEACHSERIES" } }, screenName.EDUCATION_LIST, { context }],
])("returns the screen for the shared content: %o", async (source, screen, props) => {
  // Matches partially, so a row lists just the props that matter for its realm.
  expect(await opened(source)).toMatchObject([screen, props]);
});

// The first two sources pass on the server's own message. "PRODUCT_V1" replaces it with a fixed
// one. The last four count as expired content for different reasons: a reply without data, a
// missing id, a realm without a screen, and a share without a respondent.
it("returns why something can't be opened", async () => {
  vi.mocked(api.getProductDetailByOutId).mockResolvedValue(busy);
  vi.mocked(api.getProductDetailByProductNo).mockResolvedValue(busy);
  vi.mocked(api.getAssetsList).mockResolvedValue(busy);
  vi.mocked(api.investorEducationDetail).mockResolvedValue({ success: true });
  const sources = [share("PRODUCT"), share("ASSET"), share("PRODUCT", { field: { value: "PRODUCT_V1" } }), share("TEACH")];
  const reasons = [...sources, { respondent: { realm: "HEADLINE" } }, share("POSTER"), {}].map(opened);
  // Promise.all keeps the order of the sources, whichever finishes first, so the messages line up
  // with them.
  expect(await Promise.all(reasons)).toEqual([
    "服务繁忙",
    "服务繁忙",
    "获取产品模板id失败",
    ...Array.from({ length: 4 }, () => "内容已失效"),
  ]);
});

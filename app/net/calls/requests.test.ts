/*
 * Checks what the calls in `api` send, not what they return. `fakeFetch` replaces the network and
 * records the requests. `requestOf` runs one call and reduces its last request to a short address
 * and a decoded record, with the help of `withoutService` and `sentRecord`. The tables can
 * therefore state what they expect without regard to the service or protocol. The tests for the
 * token and the channel rely on the same recording.
 */
import { beforeEach, describe, expect, it } from "vitest";
import { env } from "@/common/env";
import { signIn } from "@tests/support/screens";
import { api } from "../api";
import { fakeFetch } from "../fakeFetch";

beforeEach(() => {
  env.kro = { ...env.kro, insApi: "https://host/ins" };
  // The promise is returned so that Vitest waits for the sign-in before it starts a test. The
  // token test looks for this very value.
  return signIn({ token: "stored-token" });
});

/** Returns the request that a call sends: its address without the service, and the record in its body. */
async function requestOf(send: () => Promise<unknown>) {
  // The network must be replaced before `send` runs. Each use gets a new list, so requests of
  // earlier calls can't be mistaken for this one.
  const requests = fakeFetch();
  await send();
  // If a call leads to several requests, the last one counts. If it sends none, the destructuring
  // throws and the test fails.
  const { address, body } = requests.at(-1)!;
  return { address: withoutService(address), ...sentRecord(body) };
}

function withoutService(address: string): string {
  // The addresses are read at each use, because `beforeEach` replaces `env.kro` after this module
  // has loaded.
  const services = [env.kro.leadsApi, env.kro.insApi, env.kro.geneApi, env.kro.zvkgApi, env.kro.service, env.kro.v2Service];
  // The first base that fits wins, so the order of the list matters if one base is the beginning
  // of another.
  const service = services.find((base) => address.startsWith(base)) ?? "";
  // Several slashes at the start become one, as in "//api/v1" to "/api/v1". Slashes further on
  // stay as they are.
  return address.slice(service.length).replace(/^\/+/, "/");
}

/** Reads the record back from the body of any protocol: a form or gateway envelope, plain JSON or form, or an upload. */
function sentRecord(body: unknown): { record?: unknown; token?: unknown } {
  // Without a body, `record` is undefined in the result of `requestOf`. The rows for plain queries
  // expect exactly that.
  if (body === undefined) return {};
  // An upload carries its record as JSON text in the field "data". The files in the other fields
  // are not compared.
  if (body instanceof FormData) return { record: JSON.parse(String(body.get("data"))) };
  const text = String(body);
  // This must come before the check for a plain form, which would also accept "data=..." and
  // return the whole envelope as a single text.
  if (text.startsWith("data=")) {
    const { param, token } = JSON.parse(decodeURIComponent(text.slice(5)));
    return { record: param, token };
  }
  // A plain form holds only texts, so a `headlineId` of 1 comes back as "1". If a name occurs
  // twice, the last value remains.
  if (!text.startsWith("{")) return { record: Object.fromEntries(new URLSearchParams(text)) };
  // A gateway envelope has its record in `data`, as encoded JSON inside the JSON, and its other
  // fields are dropped. Plain JSON without `data` is the record itself.
  const { data, ...record } = JSON.parse(text);
  return { record: data === undefined ? record : JSON.parse(decodeURIComponent(data)) };
}

describe("the record that is sent", () => {
  // Each row holds a description, a function that makes the call, and the expected record. It must
  // be a function, because the call may start only after `requestOf` has replaced the network.
  it.each([
    ["a default", () => api.getCalendarMyReminder({ value: "2024-05-01" }), { num: 31, value: "2024-05-01" }],
    ["a value in place of the default", () => api.getCalendarMyReminder({ num: 7 }), { num: 7 }],
    ["defaults as numbers", () => api.getPerformanceHistory(), { start: 1, limit: 10 }],
    ["defaults as texts", () => api.getCommissionList(), { start: "1", limit: "10" }],
    ["defaults that the page replaces", () => api.getPerformanceList({ pageNo: 3, pageSize: 20 }), { start: 3, limit: 20 }],
    [
      "a field that the caller can't change",
      () => api.selectFortunePageByTagId({ start: 1, tagId: "other" } as object),
      { start: 1, tagId: "8a8080856ed563a0016ed58041d60006" },
    ],
    [
      "defaults of the mini-program",
      () => api.getWechatWxacode({ page: "p", scene: "s" }),
      { sourceCode: "kro_investor", is_hyaline: true, page: "p", scene: "s" },
    ],
    [
      "the values for another mini-program",
      () => api.getWechatWxacode({ page: "p", scene: "s", sourceCode: "own", is_hyaline: false }),
      { sourceCode: "own", is_hyaline: false, page: "p", scene: "s" },
    ],
    ["a bare number", () => api.getProductVisibleStatus("P1"), { no: "P1" }],
    ["a bare id", () => api.getPerformanceDetail(5), { id: 5 }],
  ])("holds %s", async (_what, send, record) => {
    expect((await requestOf(send)).record).toEqual(record);
  });
});

describe("the address", () => {
  const entry = { position: "LEADS", entity: { realm: "ARTICLE", entityId: 1 } };
  // The two rows that use this differ only in `entityId`: 9 leads to the address for an entity, ""
  // to the one for a realm.
  const published = { position: "LEADS", publish: true, realm: "ARTICLE", userId: 1 };
  // The "&" shows that values are encoded: it must arrive as "7%268" and not start a new
  // parameter.
  const positionEntity = { entityId: "7&8", realm: "HEADLINE" };

  it.each([
    ["an article", () => api.getDetailInfo({ value: 1 }), "/common/content/detail.json", { value: 1 }],
    ["a shared article", () => api.getDetailInfo({ value: 1, type: 1 }), "/common/content/shareDetail.json", { value: 1 }],
    ["a subscribed article", () => api.getDetailInfo({ value: 1, type: 2 }), "/common/content/subscribeDetail.json", { value: 1 }],
    [
      "a hidden banner",
      () => api.transformModuleHideState({ type: "ADSHOW", headlineId: 1 }),
      "/api/v1/headline/banner/hide",
      { type: "ADSHOW", headlineId: "1" },
    ],
    [
      "a hidden module",
      () => api.transformModuleHideState({ type: "CARD", headlineId: 1 }),
      "/api/v2/headline/hide",
      { type: "CARD", headlineId: "1" },
    ],
    [
      "one published entry",
      () => api.publishOwnerEntry({ ...published, entityId: 9 }),
      "/api/v1/owner/entry/publish/entity",
      expect.objectContaining({ entityId: "9" }),
    ],
    [
      "a published realm",
      () => api.publishOwnerEntry({ ...published, entityId: "" }),
      "/api/v1/owner/entry/publish/realm",
      expect.anything(),
    ],
    ["a saved entry", () => api.saveOwnerEntry(entry, "1&x=2"), "/api/v1/owner/entry?userId=1%26x%3D2", entry],
    ["a generated article", () => api.getGenArticleDetail("a/../b"), "/api/v1/mini/article/a%2F..%2Fb/cache", undefined],
    [
      "a score without parameters",
      () => (api.getMarketingInvestorInfluenceScore as (query: object) => Promise<unknown>)({ page: 1 }),
      "/api/v1/investor/influenceScore",
      undefined,
    ],
    ["a WeChat user", () => api.getWechatInfoIdByUnionId("u1"), "/api/v1/investor/getWechatInfoId?unionid=u1", undefined],
    [
      "all entries",
      () => api.getMarketingList({ realm: ["ARTICLE", "HEADLINE"], page: 0 }),
      "/api/v1/owner/entry/list?realm=ARTICLE&realm=HEADLINE&page=0",
      undefined,
    ],
    [
      "entries below a paper",
      () => api.getMarketingList({ page: 0, positionEntity }, "HEADLINE"),
      "/api/v1/owner/entry/list?positionEntity.entityId=7%268&positionEntity.realm=HEADLINE&page=0",
      undefined,
    ],
    [
      "the files of a policy",
      () => api.insUploadInfo({ entId: 3, fileAddressVOs: [] }),
      "/api/v1/client/insurance/file/save?entId=3",
      { fileAddressVOs: [] },
    ],
    [
      "an upload",
      () => api.insUploadFile({ entId: 3, moduleName: "product" }, [{ name: "file", filename: "a.png", data: "data:,a" }]),
      "/api/v1/client/insurance/file/upload?entId=3&moduleName=product",
      {},
    ],
  ])("suits %s", async (_what, send, address, record) => {
    const request = await requestOf(send);
    // The comparison is exact, so it also fixes the order and the encoding of the query
    // parameters.
    expect(request.address).toBe(address);
    expect(request.record).toEqual(record);
  });
});

it("sends the token to the investors' pages only if the caller wants that", async () => {
  // The check covers name and value together, so it would also pass if the request carried a
  // different token, such as null.
  expect(await requestOf(() => api.informationDetailList({ value: [1] }))).not.toHaveProperty("token", "stored-token");
  expect(await requestOf(() => api.productDetailList({ value: [1] }))).not.toHaveProperty("token", "stored-token");
  expect(await requestOf(() => api.productDetailList({ value: [1] }, true))).toHaveProperty("token", "stored-token");
});

it("sends no channel to the insurance services that don't accept it", async () => {
  const requests = fakeFetch();
  await api.insSupportFerno({ entId: 3 });
  await api.hotInsurance({ entId: 3 });
  // A header that wasn't sent reads as undefined. The list must have exactly two entries, so each
  // of the two calls may send only one request.
  expect(requests.map(({ headers }) => headers.serviceChannel)).toEqual([undefined, "KRO"]);
});

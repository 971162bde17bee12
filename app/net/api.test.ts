import { createHash } from "node:crypto";
import { afterEach, beforeEach, describe, expect, it } from "vitest";
import { env } from "@/common/env";
import { signIn } from "@tests/support/screens";
import { api } from "./api";
import { fakeFetch } from "./fakeFetch";

const md5 = (text: string) => createHash("md5").update(text, "utf8").digest("hex");
const original = env.kro;

/** Returns the envelope in the body of a POST request. */
const envelopeOf = (body: unknown) => JSON.parse(decodeURIComponent(String(body).replace(/^data=/, "")));
const dataOf = (body: unknown) => JSON.parse(decodeURIComponent(JSON.parse(String(body)).data));

beforeEach(async () => {
  const leadsApi = "https://host/api/mcapi/";
  env.kro = { ...original, service: "https://host/http", v2Service: "https://host", leadsApi, insApi: "https://host/ins" };
  await signIn({ name1: btoa("key") });
});
afterEach(() => void (env.kro = original));

describe("a declared call", () => {
  it("is sent to its service with the caller's record, and leaves that unchanged", async () => {
    const sent = fakeFetch();
    const record = { type: 1 as const, queryString: "基金", pageNo: 1, pageSize: 20, token: "other" };
    await api.searchSingle(record);
    expect(sent[0]!.address).toBe("https://host/http/advisor/searchSingle3.json");
    expect(envelopeOf(sent[0]!.body)).toMatchObject({ token: "other", pageNo: 1, pageSize: 20, param: { type: 1, queryString: "基金" } });
    expect(record).toEqual({ type: 1, queryString: "基金", pageNo: 1, pageSize: 20, token: "other" });
  });

  it("of the gateway names its interface, even if the record names another", async () => {
    const sent = fakeFetch();
    const record = { interfaceName: "mine", email: "a@b.c" };
    await api.updateMyCard(record);
    expect(sent[0]!.address).toBe("https://host/passport/api");
    expect(JSON.parse(String(sent[0]!.body)).name).toBe("passport.advisor.updateMyCard");
    expect(dataOf(sent[0]!.body)).toEqual({ email: "a@b.c" });
  });

  it("uses an enterprise's own domain from the next request on", async () => {
    const sent = fakeFetch();
    env.kro = { ...env.kro, service: "https://enterprise/http" };
    await api.logout();
    expect(sent[0]!.address).toBe("https://enterprise/http/advisor/logout.json");
  });

  it("of the insurance service returns an empty reply if the enterprise has none", async () => {
    const sent = fakeFetch();
    env.kro = { ...env.kro, insApi: "" };
    expect(await api.openAvailable({})).toEqual({ statusCode: 0 });
    expect(await api.hotInsurance({ entId: 1 })).toEqual({ statusCode: 0, data: [] });
    expect(sent).toEqual([]);
  });

  it("without a token sends none", async () => {
    const sent = fakeFetch();
    await api.captchaByUuid();
    expect(envelopeOf(sent[0]!.body)).not.toHaveProperty("token");
  });

  it("sends a bare value as a field, and leaves out arguments that it doesn't take", async () => {
    const sent = fakeFetch();
    await api.passportUpdatePosterSet("1,2");
    await (api.getCompanyDetail as (record: object) => Promise<unknown>)({ id: 1 });
    expect(dataOf(sent[0]!.body)).toEqual({ posterSet: "1,2" });
    expect(envelopeOf(sent[1]!.body).param).toEqual({});
  });

  it.each([
    ["the gateway's", () => api.getMyDeptList(), { code: 0, value: null }, { success: true, code: 0, data: [] }],
    ["the marketing service's", () => api.listMomentsCategory(), { code: 0, param: null }, { code: 0, param: [] }],
    ["the insurance service's", () => api.hotInsurance({ entId: 1 }), { statusCode: 0, data: {} }, { statusCode: 0, data: [] }],
    ["a refused", () => api.getMyDeptList(), { code: 7, msg: "不行" }, { success: false, code: 7, msg: "不行" }],
  ])("that returns a list returns an empty one if the reply has none: %s", async (_whose, send, reply, result) => {
    fakeFetch(reply);
    expect(await send()).toEqual(result);
  });

  it("returns empty texts for the fields of the business card that the reply lacks", async () => {
    fakeFetch({ code: 0, value: { id: 101, honors: null, weChatID: "lin" } });
    expect((await api.getMyInfo()).data).toMatchObject({ id: 101, honors: "", email: "", weChatID: "lin" });
  });

  it("digests both passwords of a change", async () => {
    const sent = fakeFetch();
    await api.changePassword({ mobile: "1", password: "新密码", oldPassword: "abc123" });
    expect(envelopeOf(sent[0]!.body).param).toEqual({ mobile: "1", password: md5("新密码"), oldPassword: md5("abc123") });
  });
});

describe("a GET by path", () => {
  it("joins address and path with a slash, and sends the token and the channel as headers", async () => {
    const sent = fakeFetch();
    await api.get("/api/v1/open/list", { realm: ["A", "B"], token: "other" });
    expect(sent[0]!.address).toBe("https://host/api/mcapi///api/v1/open/list?realm=A&realm=B&token=other");
    expect(sent[0]!.headers).toMatchObject({
      Authorization: "Bearer other",
      "X-Authorization": "Bearer other",
      token: "other",
      serviceChannel: "KRO",
      clientHost: new URL(original.service).host,
    });
  });

  it("without the channel sends only the header `Authorization`", async () => {
    const sent = fakeFetch();
    await api.get("videos", {}, "https://data", false);
    expect(sent[0]!.address).toBe("https://data/videos");
    expect(sent[0]!.headers).toMatchObject({ Authorization: "Bearer t" });
    expect(sent[0]!.headers).not.toHaveProperty("token");
    expect(sent[0]!.headers).not.toHaveProperty("serviceChannel");
  });
});

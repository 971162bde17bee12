import { createHash } from "node:crypto";
import { beforeEach, describe, expect, it, vi } from "vitest";
import { env } from "@/common/env";
import { userStorage } from "@/storage/userStorage";
import { adviser, signIn } from "@tests/support/screens";
import type { FormRecord } from "../call";
import { fakeFetch } from "../fakeFetch";
import { post } from "./post";
import type { SignType } from "./protocols";

const md5 = (text: string) => createHash("md5").update(text, "utf8").digest("hex");
const user = { ...adviser, token: "stored-token", name1: btoa("app-key") };
const url = { prefix: "https://host/http", path: "/advisor/add.json" };

interface Options {
  path?: string;
  token?: boolean;
  dataType?: "form" | "json";
}

/** Sends a record and returns the request. */
async function sent(signType: SignType, param: FormRecord, { path = url.path, ...options }: Options = {}) {
  const requests = fakeFetch();
  await post({ url: { ...url, path }, param, signType, ...options });
  return requests[0]!;
}

const envelopeOf = (body: unknown) => JSON.parse(decodeURIComponent(String(body).replace(/^data=/, "")));

beforeEach(() => signIn(user));

describe("the form services", () => {
  it("get one encoded field that holds the signed envelope", async () => {
    const param = { name: "张三 & 李四+100%", memo: undefined, none: null };
    const { address, method, headers, body } = await sent("v1", param);

    const text = '{"name":"张三 & 李四+100%","none":null}';
    expect(address).toBe("https://host/http/advisor/add.json");
    expect(method).toBe("POST");
    expect(headers).toEqual({
      Accept: "application/json",
      "X-Requested-With": "XMLHttpRequest",
      "x-channel": "application",
      version: env.version,
      "Content-Type": "application/x-www-form-urlencoded;charset=utf-8",
    });
    expect(body).toBe(`data=${encodeURIComponent(`{"token":"stored-token","param":${text},"sign":"${md5(`${text},app-key`)}"}`)}`);
  });

  it("get the page and the order beside the parameters", async () => {
    const { body } = await sent("v1", { token: "other", pageNo: 2, pageSize: 10, orderBy: "name", id: 1 });
    const param = { orderBy: "name", id: 1 };
    expect(envelopeOf(body)).toEqual({
      token: "other",
      pageNo: 2,
      pageSize: 10,
      orderBy: "name",
      param,
      sign: md5(`${JSON.stringify(param)},app-key`),
    });
  });

  it("get a page number of 0 as an ordinary parameter", async () => {
    const envelope = envelopeOf((await sent("v1", { pageNo: 0, pageSize: 10 })).body);
    expect(envelope).not.toHaveProperty("pageNo");
    expect(envelope.param).toEqual({ pageNo: 0, pageSize: 10 });
  });

  it("get a null token and a signature without a key while nobody is signed in, and no token with `token: false`", async () => {
    await userStorage.deleteUser();
    expect(envelopeOf((await sent("v1", {})).body)).toEqual({ token: null, param: {}, sign: md5("{},null") });
    expect(envelopeOf((await sent("v1", {}, { token: false })).body)).toEqual({ param: {}, sign: md5("{},null") });
  });
});

describe("the gateway", () => {
  beforeEach(() => {
    env.kro = { ...env.kro, config: { appKey: "platform", secret: "s1" } };
    env.openApiConfig = { appKey: "open", secret: "s2" };
    vi.useFakeTimers({ now: new Date("2024-01-05T09:03:07+08:00"), toFake: ["Date"] });
  });

  it.each([
    { path: "/passport/api", appKey: "platform", secret: "s1" },
    { path: "/openapi/api", appKey: "open", secret: "s2" },
  ])("gets requests at $path with the signature of $appKey", async ({ path, appKey, secret }) => {
    const { headers, body } = await sent("v2", { interfaceName: "a.b", name: "张三 & 李四", pageNo: 2, pageSize: 10 }, { path });

    const data = encodeURIComponent('{"name":"张三 & 李四","start":2,"limit":10}');
    const signed = `${secret}access_tokenapp_key${appKey}data${data}namea.btimestamp2024-01-05 09:03:07version${secret}`;
    expect(JSON.parse(String(body))).toEqual({
      name: "a.b",
      app_key: appKey,
      data,
      timestamp: "2024-01-05 09:03:07",
      version: "",
      access_token: "",
      sign: md5(signed).toUpperCase(),
    });
    expect(headers).toMatchObject({ "Content-Type": "application/json;charset=utf-8", token: "stored-token" });
  });
});

describe("the marketing and insurance services", () => {
  const param = { token: "t", pageNo: 1, pageSize: 10, ids: [1, 2], title: "A&B (100%)" };

  it.each([
    {
      signType: "v3",
      dataType: "form",
      headers: { token: "t", serviceChannel: "KRO" },
      body: "pageNo=1&pageSize=10&ids=1&ids=2&title=A%26B%20%28100%25%29",
    },
    {
      signType: "v4",
      dataType: "json",
      headers: { Authorization: "bearer t" },
      body: '{"pageNo":1,"pageSize":10,"ids":[1,2],"title":"A&B (100%)"}',
    },
  ] as const)("get the record itself ($signType as $dataType)", async ({ signType, dataType, headers, body }) => {
    const request = await sent(signType, param, { dataType });
    expect(request.headers).toMatchObject(headers);
    expect(request.body).toBe(body);
  });
});

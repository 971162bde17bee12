// @vitest-environment node
import { createHash } from "node:crypto";
import { afterAll, beforeAll, describe, expect, it } from "vitest";
import { example } from "../seed/examples";
import { serve, type RunningSandbox } from "../serve";
import { keyPairs } from "./keyPairs";

type Fields = Record<string, unknown>;

/**
 * Separate from the platform's `md5`, so that a mistake there can't cancel itself out by appearing
 * on both sides of a signature.
 */
const md5 = (text: string) => createHash("md5").update(text).digest("hex");
const formType = { "Content-Type": "application/x-www-form-urlencoded;charset=utf-8" };
const jsonType = { "Content-Type": "application/json;charset=utf-8" };

let sandbox: RunningSandbox;
let token: string;
let appKey: string;

async function ask(path: string, init: RequestInit = {}): Promise<Fields> {
  return (await fetch(sandbox.address + path, init)).json() as Promise<Fields>;
}

/**
 * `key` only signs and is never sent. All other fields, such as `token`, go into the envelope. The
 * default is read at each call, so it is the key that `beforeAll` has stored by then.
 */
function formPost(path: string, param: Fields, { key = appKey, ...envelope }: Fields = {}) {
  // The signature covers the JSON of `param`, a comma and the key. With no parameters and the key
  // "null", the hashed text is `{},null`.
  const signed = { ...envelope, param, sign: md5(`${JSON.stringify(param)},${key}`) };
  // Without the encoding, an "&" in the JSON would end the field and a "+" would turn into a
  // space.
  return ask(`/http${path}`, { method: "POST", headers: formType, body: `data=${encodeURIComponent(JSON.stringify(signed))}` });
}

function gatewayPost(prefix: string, name: string, record: Fields, headers: { token: string }, pair = keyPairs.platform) {
  const data = encodeURIComponent(JSON.stringify(record));
  const envelope = { name, app_key: pair.appKey, data, timestamp: "2026-01-05 09:30:00", version: "", access_token: "" };
  // Must list the fields in the order of `signedFields`. The empty `access_token` and `version`
  // add only their names.
  const text = `access_tokenapp_key${pair.appKey}data${data}name${name}timestamp2026-01-05 09:30:00version`;
  // The secret stands at both ends of the text, and the gateway compares the hash in upper case.
  const sign = md5(pair.secret + text + pair.secret).toUpperCase();
  const body = JSON.stringify({ ...envelope, sign });
  return ask(`${prefix}/api`, { method: "POST", headers: { ...jsonType, ...headers }, body });
}

// One sandbox and one sign-in serve all tests, so changes that a test makes remain for the later
// ones.
beforeAll(async () => {
  sandbox = await serve({ port: 0 });
  const typed = { mobile: example.adviser.mobile, password: md5(example.password) };
  // Nobody is signed in yet, so the login is signed with "null".
  const reply = await formPost("/advisor/login.json", typed, { key: "null" });
  const user = reply.value as { token: string; name1: string };
  token = user.token;
  // The login reply carries the adviser's signing key in Base64, in `name1`. Later form posts are
  // signed with it.
  appKey = atob(user.name1);
});

afterAll(() => sandbox.close());

describe("form posts", () => {
  it("accepts a correct signature, also with Chinese text and special characters of forms", async () => {
    const reply = await formPost("/advisor/updateEmail.json", { value: "林&晓+峰%@邮件.中国" }, { token });
    expect(reply).toMatchObject({ code: 0 });
  });

  it("refuses a wrong signature with code 1003", async () => {
    // With a token, only the adviser's own key is accepted. Without one, "null" and the keys in
    // `appKeys` are tried as well, and "another" is none of them.
    expect(await formPost("/advisor/config.json", {}, { token, key: "another" })).toMatchObject({ code: 1003, msg: "签名验证失败" });
    expect(await formPost("/advisor/config.json", {}, { key: "another" })).toMatchObject({ code: 1003 });
  });

  // The token is looked up before the signature is checked. A null token counts as nobody signed
  // in: the settings still load, while changing the email address gives 1002.
  it("returns 1001 for an unknown token, but not for a missing one", async () => {
    expect(await formPost("/advisor/config.json", {}, { token: "dead" })).toMatchObject({ code: 1001 });
    expect(await formPost("/advisor/config.json", {}, { token: null, key: "null" })).toMatchObject({ code: 0 });
    expect(await formPost("/advisor/updateEmail.json", { value: "a@b.cn" }, { token: null, key: "null" })).toMatchObject({ code: 1002 });
  });

  it("refuses a body without an envelope", async () => {
    // "%7B" decodes to a single "{", which isn't valid JSON. The next request fails earlier, at
    // its content type.
    expect(await ask("/http/advisor/config.json", { method: "POST", headers: formType, body: "data=%7B" })).toMatchObject({ code: 1005 });
    expect(await ask("/http/advisor/config.json", { method: "POST", headers: jsonType, body: "{}" })).toMatchObject({ code: 1005 });
  });
});

describe("the gateway", () => {
  it("accepts only the app key and secret that belong to the address", async () => {
    const byShortCode = (pair: typeof keyPairs.openApi) =>
      gatewayPost("/openapi", "kro.enterprise.selectentinfobyshortcode", { shortCode: "tavix2" }, { token: "null" }, pair);
    // The three cases follow the order of the checks: a matching pair passes, a foreign app key
    // stops with 1004 before any signature is compared, and a known app key with a wrong secret
    // gives 1003.
    expect(await byShortCode(keyPairs.openApi)).toMatchObject({ code: 0, value: { shortCode: "TAVIX2" } });
    expect(await byShortCode(keyPairs.platform)).toMatchObject({ code: 1004, msg: "未知的应用标识" });
    expect(await byShortCode({ ...keyPairs.openApi, secret: "000000" })).toMatchObject({ code: 1003 });
  });

  it("identifies the adviser by the token in the header", async () => {
    const myInfo = (headerToken: string) => gatewayPost("/passport", "passport.advisor.myInfo", {}, { token: headerToken });
    expect(await myInfo(token)).toMatchObject({ code: 0, value: { id: example.adviser.id } });
    expect(await myInfo("dead")).toMatchObject({ code: 1001 });
    // The text "null" in the header means that nobody is signed in, so the reply is 1002 and not
    // the 1001 of an unknown token.
    expect(await myInfo("null")).toMatchObject({ code: 1002 });
  });

  it("returns the requested page of a list", async () => {
    // `start` counts pages, not rows: 2 with a limit of 3 asks for rows 4 to 6. More than 6
    // results show that `results` counts the whole list and that this page is full.
    const reply = await gatewayPost("/passport", "passport.message.latest", { start: 2, limit: 3 }, { token });
    expect(reply.rows).toHaveLength(3);
    expect(reply.results).toBeGreaterThan(6);
  });
});

describe("the marketing service", () => {
  // The token is sent twice because posts read the `token` header, while GET requests read
  // `Authorization`.
  const headers = (own: string) => ({ ...formType, serviceChannel: "KRO", token: own, Authorization: `Bearer ${own}` });

  // Routes are compared by the parts between slashes, and empty parts are dropped, so extra
  // slashes don't matter.
  it("accepts addresses with two and three slashes in a row", async () => {
    expect(await ask("/api/mcapi///api/v1/activity/share/uuid", { headers: headers(token) })).toMatchObject({ success: true });
    const share = { method: "POST", headers: headers(token), body: "type=SHARE&respondent.realm=CARD" };
    expect(await ask("/api/mcapi//api/v1/activity", share)).toMatchObject({ success: true });
  });

  it("refuses an unknown token and a missing channel", async () => {
    expect(await ask("/api/mcapi///api/v1/activity/share/uuid", { headers: headers("dead") })).toMatchObject({ code: 1001 });
    // The token is valid here, so only the missing channel can cause the refusal.
    const noChannel = { Authorization: `Bearer ${token}` };
    expect(await ask("/api/mcapi///api/v1/activity/share/uuid", { headers: noChannel })).toMatchObject({ success: false, code: 1004 });
  });
});

describe("the insurance service", () => {
  const path = "/ins//api/v1/client/insurance/product/tenant/ferno?entId=11";

  it("replies in its own form", async () => {
    // `toEqual` also rejects additional fields, such as the `success` or `msg` of the other
    // services. No channel is sent, which passes only for a call declared with `channel: false`.
    expect(await ask(path, { headers: { Authorization: `Bearer ${token}` } })).toEqual({ statusCode: 0, data: 1 });
    expect(await ask(path, { headers: { Authorization: "Bearer dead" } })).toMatchObject({ errorCode: 1001, errorMsg: "未登录" });
  });

  it("expects JSON or a form, as the call declares", async () => {
    const post = (name: string, init: RequestInit) => ask(`/ins/api/v1/client/insurance/reservation/${name}`, { method: "POST", ...init });
    const signedIn = { Authorization: `bearer ${token}` };
    // Only the content type matters here, so any other result is accepted, even a refusal for
    // another reason.
    expect(await post("delete", { headers: { ...formType, ...signedIn }, body: "entId=11" })).not.toMatchObject({ statusCode: 1005 });
    expect(await post("delete", { headers: { ...jsonType, ...signedIn }, body: "{}" })).toMatchObject({ statusCode: 1005 });
  });
});

describe("uploads", () => {
  function uploadIcon(headerToken: string, file = new File(["png"], "me.png", { type: "image/png" })) {
    const body = new FormData();
    body.append("img", file);
    body.append("data", JSON.stringify({ token: headerToken, param: {} }));
    // No content type is set, because `fetch` has to write it together with the boundary that
    // separates the parts.
    return ask("/http/advisor/uploadIcon.json", { method: "POST", headers: { Authorization: `bearer ${headerToken}` }, body });
  }

  it("stores the picture and returns its address, which isn't the app's", async () => {
    const reply = await uploadIcon(token);
    expect(reply).toMatchObject({ success: true, data: expect.stringMatching(/^http:\/\/localhost:\d+\/oss\//) });
    expect(reply.data).not.toContain(sandbox.address);
    // The file holds just the text "png", so this compares what was stored with what was sent, and
    // no real picture is needed.
    expect(await (await fetch(String(reply.data))).text()).toBe("png");
  });

  it("refuses an unknown token and files that aren't pictures", async () => {
    expect(await uploadIcon("dead")).toMatchObject({ success: false, code: 1001 });
    const page = new File(["<script>"], "me.html", { type: "text/html" });
    expect(await uploadIcon(token, page)).toMatchObject({ success: false, msg: "请上传图片" });
  });
});

it("replies to an undeclared address with 404 and JSON", async () => {
  // Uses `fetch` directly because `ask` drops the status.
  const reply = await fetch(`${sandbox.address}/http/advisor/nothing.json`, { method: "POST" });
  expect([reply.status, await reply.json()]).toEqual([404, expect.objectContaining({ msg: "接口不存在" })]);
});

// A browser sends such an OPTIONS request before a cross-origin call with its own headers, and
// blocks the call if they aren't allowed. Scripts can read `Content-Range` only if it is exposed.
it("allows calls from every origin, with the app's own headers", async () => {
  const reply = await fetch(`${sandbox.address}/api/mcapi///api/v1/owner/entry/list`, { method: "OPTIONS" });
  expect(reply.headers.get("Access-Control-Allow-Headers")).toContain("Authorization");
  expect(reply.headers.get("Access-Control-Allow-Origin")).toBe("*");
  expect(reply.headers.get("Access-Control-Expose-Headers")).toContain("Content-Range");
});

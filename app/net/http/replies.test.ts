import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import { signIn } from "@tests/support/screens";
import { fakeFetch } from "../fakeFetch";
import { get, getRaw, isSaveSlow, onSignedOut, post, onSlowSavesChange } from "./index";

const ask = (signType: "v1" | "v2" | "v3", token?: string) =>
  post({ url: { prefix: "https://host", path: "/x" }, param: { token }, signType });
const read = (token?: string) => get({ url: { prefix: "https://host", path: "x" }, data: { token }, needServiceChannel: true });

beforeEach(() => signIn({ token: "current" }));

describe("a reply", () => {
  const general = "服务器出错,请稍后再试";

  it.each([
    ["a value", { code: 0, value: { id: 1 }, msg: "ok" }, {}, { success: true, code: 0, data: { id: 1 }, msg: "ok" }],
    ["rows", { code: 0, rows: [1], results: 9, tableHeaders: ["a"] }, {}, { success: true, data: [1], results: 9, tableHeaders: ["a"] }],
    ["no rows yet", { code: 0, rows: [], results: 0, value: 5 }, {}, { success: true, data: [], results: 0 }],
    [
      "odd rows",
      { code: 0, rows: [null, { id: 1, tags: [{ name: "新" }, null, ""], rates: [1, null] }, 3] },
      {},
      { success: true, data: [{ id: 1, tags: [{ name: "新" }], rates: [1, null] }] },
    ],
    [
      "other things than lists in their places",
      { code: 0, rows: "", value: { fileList: "a.pdf", videos: {}, tailFields: 7, name: "" } },
      {},
      { success: true, code: 0, data: { name: "" } },
    ],
    [
      "nulls in its records",
      { code: 0, value: { id: 1, memo: null, name: "", plan: { minAmount: null, terms: [{ years: 5, fee: null }] }, series: [[1, null]] } },
      {},
      { success: true, code: 0, data: { id: 1, name: "", plan: { terms: [{ years: 5 }] }, series: [[1, null]] } },
    ],
    ["an empty text in place of a value", { code: 0, value: "" }, {}, { success: true, code: 0 }],
    ["a refusal", { code: 5, msg: "不行" }, {}, { success: false, code: 5, msg: "不行" }],
    ["a refusal with its status", { code: 5, msg: "不行" }, { status: 404 }, { success: false, code: 5, msg: "不行" }],
    ["no code", { success: false, data: { captcha: "…" } }, {}, { success: false, data: { captcha: "…" } }],
    ["an interception", { nginxIntercept: true, msg: "维护中", code: 0 }, {}, { success: false, msg: "维护中" }],
    ["a broken server", { code: 0 }, { status: 502, statusText: "Bad Gateway" }, { success: false, msg: "Bad Gateway" }],
    ["a broken server without a message", { code: 0 }, { status: 502 }, { success: false, msg: general }],
    ["nothing", "null", {}, { success: false, msg: general }],
  ])("with %s", async (_what, reply, init, result) => {
    fakeFetch(reply, init);
    expect(await ask("v1")).toEqual(result);
  });

  it("keeps all values of a record whose fields the enterprise has chosen", async () => {
    const sent = { riskLevel: 3, riskLevelStr: null, scopeList: "沪深两市" };
    const kept = { ...sent, riskLevelStr: undefined };
    const url = { prefix: "https://host", path: "/x" };
    fakeFetch({ code: 0, value: sent });
    expect(await post({ url, param: {}, signType: "v2", isValueConfigured: true })).toStrictEqual({
      success: true,
      code: 0,
      msg: undefined,
      data: kept,
    });
    fakeFetch({ code: 0, rows: [{ objContent: sent }] });
    expect(await ask("v2")).toStrictEqual({
      success: true,
      msg: undefined,
      results: undefined,
      tableHeaders: undefined,
      data: [{ objContent: kept }],
    });
  });

  it("that isn't JSON becomes an error", async () => {
    fakeFetch("<html>");
    expect(await ask("v2")).toEqual({ success: false, msg: expect.stringContaining("JSON") });
  });

  it("of the marketing service is returned as it was sent", async () => {
    fakeFetch({ code: 0, param: [1] });
    expect(await ask("v3")).toEqual({ code: 0, param: [1] });
    expect(await read()).toEqual({ code: 0, param: [1] });
  });
});

describe("a refused token", () => {
  const signedOut = vi.fn<() => void>();
  let stop: () => void;

  beforeEach(() => {
    signedOut.mockClear();
    stop = onSignedOut(signedOut);
  });
  afterEach(() => stop());

  it.each([
    ["code", () => ask("v1")],
    ["code", () => ask("v3")],
    ["errorCode", () => read()],
  ])("signs the adviser out (%s)", async (field, send) => {
    fakeFetch({ [field]: 1001 });
    expect(await send()).toEqual({ success: false, msg: "未登录" });
    expect(signedOut).toHaveBeenCalledOnce();
  });

  it("of an earlier session doesn't end the new one", async () => {
    fakeFetch({ code: 1001 });
    expect(await ask("v1", "earlier")).toEqual({ success: false, msg: "未登录" });
    expect(await read("earlier")).toEqual({ success: false, msg: "未登录" });
    expect(signedOut).not.toHaveBeenCalled();
  });

  it("doesn't call a listener that has been removed", async () => {
    stop();
    fakeFetch({ code: 1001 });
    await ask("v1");
    expect(signedOut).not.toHaveBeenCalled();
  });
});

describe("a silent server", () => {
  beforeEach(() => vi.useFakeTimers());

  it("causes a timeout after 15 seconds, and its late reply is ignored", async () => {
    const signedOut = vi.fn<() => void>();
    const stop = onSignedOut(signedOut);
    let reply = (_response: Response) => {};
    vi.stubGlobal("fetch", () => new Promise<Response>((resolve) => (reply = resolve)));

    const settled = vi.fn<(result: object) => void>();
    const pending = ask("v1").then(settled);
    await vi.advanceTimersByTimeAsync(14_999);
    expect(settled).not.toHaveBeenCalled();
    await vi.advanceTimersByTimeAsync(1);
    await pending;
    expect(settled).toHaveBeenCalledWith({ success: false, msg: "TIMEOUT" });

    reply(Response.json({ code: 1001 }));
    await vi.advanceTimersByTimeAsync(0);
    expect(signedOut).not.toHaveBeenCalled();
    stop();
  });

  it("causes a timeout, too, if it stops in the middle of its reply", async () => {
    vi.stubGlobal("fetch", async () => ({ status: 200, text: () => new Promise(() => {}) }));
    const pending = read();
    await vi.advanceTimersByTimeAsync(15_000);
    expect(await pending).toEqual({ success: false, msg: "TIMEOUT" });
  });

  it("leaves no timer behind after a reply", async () => {
    fakeFetch();
    await ask("v1");
    expect(vi.getTimerCount()).toBe(0);
  });
});

describe("a save", () => {
  const unknown = { success: false, msg: "未收到结果，可能已提交成功，请先查看再重试", unsaved: "maybe" };
  const save = () => post({ url: { prefix: "https://host", path: "/x" }, param: {}, signType: "v1", saves: true });
  const connect = (isConnected: boolean) => vi.spyOn(navigator, "onLine", "get").mockReturnValue(isConnected);

  it("accepts a late reply, and reports meanwhile that the network is slow", async () => {
    vi.useFakeTimers();
    let reply = (_response: Response) => {};
    vi.stubGlobal("fetch", () => new Promise<Response>((resolve) => (reply = resolve)));
    const slow: boolean[] = [];
    const stop = onSlowSavesChange(() => slow.push(isSaveSlow()));

    const saved = save();
    await vi.advanceTimersByTimeAsync(70_000);
    expect(slow).toEqual([true]);
    reply(Response.json({ code: 0, value: 7 }));
    expect(await saved).toMatchObject({ success: true, data: 7 });
    expect(slow).toEqual([true, false]);

    const lost = save();
    await vi.advanceTimersByTimeAsync(75_000);
    expect(await lost).toEqual(unknown);
    expect(isSaveSlow()).toBe(false);
    stop();
  });

  it("may have succeeded if the connection breaks, but not if there was none", async () => {
    vi.stubGlobal("fetch", () => Promise.reject(new TypeError("Failed to fetch")));
    connect(true);
    expect(await save()).toEqual(unknown);
    connect(false);
    expect(await save()).toEqual({ success: false, msg: "Failed to fetch" });
  });
});

it("a network failure is a result with its own message", async () => {
  vi.stubGlobal("fetch", () => Promise.reject(new TypeError("Failed to fetch")));
  const failed = { success: false, msg: "Failed to fetch" };
  expect([await ask("v1"), await read(), await getRaw("https://mp.example/1")]).toEqual([failed, failed, failed]);
});

// @vitest-environment node
import { afterAll, beforeAll, beforeEach, describe, expect, it } from "vitest";
import { md5 } from "./platform/md5";
import { example } from "./seed/examples";
import { serve, type RunningSandbox } from "./serve";

let sandbox: RunningSandbox;

beforeAll(async () => {
  sandbox = await serve({ port: 0 });
});
afterAll(() => sandbox.close());
beforeEach(() => control("reset"));

async function control(name: string, body?: object): Promise<unknown> {
  const init = { method: "POST", body: JSON.stringify(body ?? {}) };
  return (await fetch(`${sandbox.address}/sandbox/${name}`, body || name === "reset" ? init : {})).json();
}

/** Sends a form post without a sign-in. */
function post(path: string, param: object = {}): Promise<Response> {
  const envelope = { param, sign: md5(`${JSON.stringify(param)},null`) };
  return fetch(`${sandbox.address}/http${path}`, {
    method: "POST",
    headers: { "Content-Type": "application/x-www-form-urlencoded;charset=utf-8", version: "3.2.7" },
    body: `data=${encodeURIComponent(JSON.stringify(envelope))}`,
  });
}

async function signIn(did: string): Promise<string> {
  const sent = { mobile: example.adviser.mobile, password: md5(example.password), did };
  return (await (await post("/advisor/login.json", sent)).json()).value.token;
}

/** Opens the push stream. Returns a function that reads its next event as text. */
async function listen(token: string) {
  const reply = await fetch(`${sandbox.address}/push/stream`, { headers: { Authorization: `Bearer ${token}` } });
  const reader = reply.body!.pipeThrough(new TextDecoderStream()).getReader();
  expect((await reader.read()).value).toBe(": connected\n\n");
  return async () => (await reader.read()).value;
}

it("lists the platform calls in their order, and clears the list at a reset", async () => {
  await post("/advisor/config.json");
  await fetch(`${sandbox.address}/api/mcapi///api/v1/nothing?page=0`);
  expect(await control("requests")).toEqual([
    expect.objectContaining({
      protocol: "v1",
      name: "/advisor/config.json",
      path: "/http/advisor/config.json",
      headers: expect.objectContaining({ version: "3.2.7" }),
      body: expect.stringMatching(/^data=%7B/),
      status: 200,
    }),
    expect.objectContaining({ protocol: "get", name: "/api/v1/nothing", path: "/api/mcapi///api/v1/nothing?page=0", status: 404 }),
  ]);
  await control("reset");
  expect(await control("requests")).toEqual([]);
});

it("shows the calls in a browser, the newest first, with their request and reply", async () => {
  await post("/advisor/config.json", { note: "<b>" });
  await post("/advisor/nothing.json");
  const page = await (await fetch(`${sandbox.address}/sandbox/requests`, { headers: { Accept: "text/html,*/*" } })).text();
  expect(page).toMatch(/nothing\.json.*config\.json.*note.*&#60;b&#62;.*showIns/s);
});

it("lists the solutions of picture captchas", async () => {
  const { uuid } = (await (await post("/common/captchaByUuid.json")).json()).value;
  expect(await control("outbox")).toEqual([{ uuid, captcha: expect.stringMatching(/^\d{4}$/) }]);
});

describe("prepared answers", () => {
  const ask = async () => {
    const reply = await post("/advisor/config.json");
    return [reply.status, await reply.text()];
  };

  it("are sent as often as ordered, with text unchanged", async () => {
    await control("answer", { name: "/advisor/config.json", times: 2, status: 502, body: "<html>" });
    expect([await ask(), await ask()]).toEqual([
      [502, "<html>"],
      [502, "<html>"],
    ]);
    expect(await ask()).toEqual([200, expect.stringContaining('"code":0')]);
  });

  it("only delay the real answer if they have no body", async () => {
    await control("answer", { name: "/advisor/config.json", times: 1, delay: 120 });
    const start = Date.now();
    expect(await ask()).toEqual([200, expect.stringContaining("showIns")]);
    expect(Date.now() - start).toBeGreaterThanOrEqual(115);
  });
});

describe("the push stream", () => {
  it("sends an ordered message to a signed-in phone", async () => {
    const next = await listen(await signIn("phone"));
    expect(await control("push", { event: "DidReceiveMessage", message: { extra: { noticeType: 11 } } })).toMatchObject({ received: 1 });
    expect(await next()).toBe('event: DidReceiveMessage\ndata: {"extra":{"noticeType":11}}\n\n');
  });

  it("keeps a message for a phone that connects a moment later", async () => {
    const token = await signIn("phone");
    await control("push", { event: "DidOpenMessage", message: "{}" });
    const reply = await fetch(`${sandbox.address}/push/stream`, { headers: { Authorization: `Bearer ${token}` } });
    const reader = reply.body!.pipeThrough(new TextDecoderStream()).getReader();
    let text = "";
    while (!text.includes("data:")) text += (await reader.read()).value;
    expect(text).toContain('event: DidOpenMessage\ndata: "{}"');
  });

  it("notifies the first phone when a second one signs in, and closes its stream", async () => {
    const next = await listen(await signIn("phone"));
    await signIn("another phone");
    expect(await next()).toContain("event: DidOtherDeviceLogin");
    expect(await next()).toBeUndefined();
  });

  it("sends nothing to a phone that signs in again", async () => {
    const next = await listen(await signIn("phone"));
    await signIn("phone");
    expect(await next()).toBeUndefined();
  });

  it("refuses an unknown token", async () => {
    expect((await fetch(`${sandbox.address}/push/stream`, { headers: { Authorization: "Bearer dead" } })).status).toBe(401);
  });
});

it("approves an adviser, and returns the new status at the next sign-in", async () => {
  const { mobile } = example.adviserUnderReview;
  expect(await control("approve", { mobile, status: 1 })).toEqual({ success: true });
  const reply = await post("/advisor/login.json", { mobile, password: md5(example.password) });
  expect(await reply.json()).toMatchObject({ value: { status: 1 } });
  expect(await control("approve", { mobile: "0", status: 1 })).toMatchObject({ success: false });
});

it("sends a recording slowly, and the rest at once after the limit is removed", async () => {
  // At this speed the whole recording would take hours.
  await control("media", { bytesPerSecond: 100 });
  const { body, headers, status } = await fetch(`${sandbox.address}/media/tune-1-90.wav`, { headers: { Range: "bytes=700000-" } });
  expect([status, headers.get("content-range")]).toEqual([206, "bytes 700000-720043/720044"]);
  const reader = body!.getReader();
  let { length } = (await reader.read()).value!;
  expect(length).toBeLessThan(20_044);

  expect(await control("media", { bytesPerSecond: "slow" })).toMatchObject({ success: false });
  await control("media", {});
  for (let part = await reader.read(); !part.done; part = await reader.read()) length += part.value.length;
  expect(length).toBe(20_044);
});

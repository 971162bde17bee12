// @vitest-environment node
import { createServer } from "node:http";
import { afterAll, beforeAll, expect, it } from "vitest";
import { Sandbox } from "../Sandbox";
import { example } from "../seed/examples";
import { listen } from "../serve";
import { relayPath } from "./paths";

/**
 * Logging is switched off to keep the test output short.
 */
const sandbox = new Sandbox({ edition: "kro", log: () => {} });
const server = createServer(sandbox.listener);
/**
 * Signs in directly on the platform, so these tests don't depend on the login request.
 */
const { token } = sandbox.platform.sessions.signIn(example.adviser.id);
let relay = "";

beforeAll(async () => void (relay = `http://localhost:${await listen(server, 0, "127.0.0.1")}${relayPath}?url=`));
afterAll(() => void server.close());

/**
 * With redirect set to "error", fetch fails if the relay answers with a redirect. The relay has to
 * follow WeChat's redirects itself and return the text.
 */
const read = (address: string, bearer = token) =>
  fetch(relay + encodeURIComponent(address), { headers: { Authorization: `Bearer ${bearer}` }, redirect: "error" });

// The three names lead to one article: directly, with a query and fragment that are dropped, and
// through a redirect.
it.each(["deposit-rates", "deposit-rates?scene=1#rd", "short-link"])("returns /s/%s as plain text", async (name) => {
  const reply = await read(`https://mp.weixin.qq.com/s/${name}`);
  expect(reply.headers.get("content-type")).toBe("text/plain;charset=utf-8");
  expect(await reply.text()).toContain("存款利率走低");
});

// An address that endOf rejects gives 403, while an acceptable address without an article gives
// 404. In the third case the real host is example.com, because what precedes the @ is a user name.
it.each([
  ["a redirect away from WeChat", "https://mp.weixin.qq.com/s/leads-away", 403],
  ["another host with a similar name", "https://mp.weixin.qq.com.example/s/deposit-rates", 403],
  ["WeChat's name as a user name", "https://mp.weixin.qq.com@example.com/s/deposit-rates", 403],
  ["an unencrypted address", "http://mp.weixin.qq.com/s/deposit-rates", 403],
  ["no address", "", 403],
  ["a missing article", "https://mp.weixin.qq.com/s/nothing", 404],
])("refuses %s", async (_, address, status) => {
  expect((await read(address)).status).toBe(status);
});

it("refuses requests without a sign-in", async () => {
  // The token is checked before the address, so even a valid article gives 401.
  expect((await read("https://mp.weixin.qq.com/s/deposit-rates", "null")).status).toBe(401);
});

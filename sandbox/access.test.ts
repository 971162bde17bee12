import { createServer } from "node:http";
import { afterAll, beforeAll, beforeEach, expect, it, vi } from "vitest";
import { enumType } from "@/common/enumType";
import type { User } from "@/common/User";
import type { api as Api } from "@/net/api";
import type { Call } from "@/net/call";
import { catalogue, type CallName } from "@/net/catalogue";
import type { sendCall as SendCall } from "@/net/sendCall";
import type { userStorage as UserStorage } from "@/storage/userStorage";
import { publicCalls } from "./platform/publicCalls";
import { notApproved } from "./platform/Refusal";
import { Sandbox } from "./Sandbox";
import { example } from "./seed/examples";
import { addressOf, listen } from "./serve";

const { SUCCESS, APPLY, FAILED, DISMISSION } = enumType.independentAdviserStatus;

const page = `<!doctype html><script type="application/json" id="build-config">{}</script>`;
const sandbox = new Sandbox({
  edition: "kro",
  log: () => {},
  middleware: { page: () => page, handle: (_request, _response, next) => next() },
});
const server = createServer(sandbox.listener);
const adviser = () => sandbox.platform.state.advisers.find(({ id }) => id === example.adviser.id)!;

let address: string;
let token: string;
let api: typeof Api;
let sendCall: typeof SendCall;
let userStorage: typeof UserStorage;

/**
 * Loads the page before the app's modules, which read their settings from the page. The modules are reset first, because the
 * sandbox has already imported some of them.
 */
beforeAll(async () => {
  sandbox.ports = { app: await listen(server, 0, "127.0.0.1"), pages: 0 };
  address = addressOf("127.0.0.1", sandbox.ports.app);
  document.body.innerHTML = await (await fetch(address)).text();
  vi.resetModules();
  ({ api } = await import("@/net/api"));
  ({ sendCall } = await import("@/net/sendCall"));
  ({ userStorage } = await import("@/storage/userStorage"));
});
afterAll(() => {
  server.close();
  server.closeAllConnections();
});

beforeEach(async () => {
  adviser().status = SUCCESS;
  const { data } = await api.login({ mobile: example.adviser.mobile, password: example.password });
  token = data!.token!;
  await userStorage.saveUser(data as User);
});

const closedCalls = (Object.keys(catalogue) as CallName[]).filter((name) => !publicCalls.has(name));

/** Sends all calls that need a sign-in. Returns those whose reply doesn't contain the message. */
async function callsWithout(message: string): Promise<CallName[]> {
  // The passwords are needed because some calls hash them before sending.
  const send = (name: CallName) => sendCall(catalogue[name] as unknown as Call<unknown[]>, { password: "", oldPassword: "" }, []);
  const others: CallName[] = [];
  // One after the other, because the last of them would time out on a busy machine.
  for (const name of closedCalls) if (!JSON.stringify(await send(name)).includes(message)) others.push(name);
  return others;
}

it("refuses all calls without a sign-in, except for the open ones", async () => {
  await userStorage.deleteUser();
  expect(await callsWithout("请先登录")).toEqual([]);
});

it.each([
  ["was refused", FAILED],
  ["has left", DISMISSION],
])("refuses the calls of an adviser who %s, except for the account and the settings", async (_, status) => {
  adviser().status = status;
  expect(await callsWithout(notApproved)).toEqual([]);
  expect(await api.getMyInfo()).toMatchObject({ success: true, data: { status } });
  expect(await api.getConfig({ token })).toMatchObject({ success: true });
});

it.each([
  ["POST", "/push/chats"],
  ["GET", "/relay/article?url=https://mp.weixin.qq.com/s/deposit-rates"],
  ["PUT", "/oss/tavix/html/access.html"],
])("accepts %s %s from approved advisers only", async (method, path) => {
  const ask = async (bearer: string) => {
    const body = method === "GET" ? undefined : "{}";
    return (await fetch(address + path, { method, headers: { Authorization: `Bearer ${bearer}` }, body })).status;
  };
  expect([await ask(token), await ask("dead")]).toEqual([200, 401]);
  for (const status of [APPLY, FAILED, DISMISSION]) {
    adviser().status = status;
    expect(await ask(token)).toBe(403);
  }
});

it("opens the push stream for advisers under review, but not for those who have left", async () => {
  const statusOfStream = async (status: number) => {
    adviser().status = status;
    const connection = new AbortController();
    const headers = { Authorization: `Bearer ${token}` };
    const reply = await fetch(`${address}/push/stream`, { headers, signal: connection.signal });
    connection.abort();
    return reply.status;
  };
  expect([await statusOfStream(APPLY), await statusOfStream(FAILED), await statusOfStream(DISMISSION)]).toEqual([200, 200, 401]);
});

import type { CallName } from "@/net/catalogue";
import { FakeUpload } from "@/net/fakeFetch";
import { replyFormOf } from "@sandbox/platform/replyForms";
import { findGatewayRoute, findRoute, isGateway, type Route } from "@sandbox/platform/routes";
import { settle, track } from "./settle";

interface Held {
  promise: Promise<void>;
  deliver: () => void;
}

export interface ApiRequest extends Route {
  /** Identifies the request. Requests that send the same data to the same call have the same key. */
  key: string;
}

/** Returns a reply, or undefined to let the sandbox reply. */
type Interceptor = (request: ApiRequest) => Promise<Response> | undefined;

const held = new Map<CallName, Held>();
const lost = new Set<CallName>();
const refused = new Map<CallName, string>();
const sent = new Map<CallName, number>();
let isOnline = true;
let intercept: Interceptor = () => undefined;

Object.defineProperty(navigator, "onLine", { get: () => isOnline, configurable: true });

const send = window.fetch;

window.fetch = async (address, init) => {
  if (!isOnline) throw new TypeError("Failed to fetch");
  const request = readRequest(String(address), init);
  if (!request) return track(send(address, init));
  const { names } = request;
  for (const name of names) sent.set(name, countSent(name) + 1);
  const response = await (intercept(request) ?? answer(request, () => send(address, init)));
  await Promise.all(names.map((name) => held.get(name)?.promise));
  if (!isOnline || names.some((name) => lost.delete(name))) throw new TypeError("Failed to fetch");
  return response;
};

Object.assign(window, { XMLHttpRequest: FakeUpload });

function readRequest(address: string, { method = "GET", body }: RequestInit = {}): ApiRequest | undefined {
  const { pathname } = new URL(address, location.href);
  if (!isGateway(pathname)) return withKey(findRoute(method, pathname), `${address} ${String(body)}`);
  // The key leaves out the rest of the body, which contains the time.
  const { name, data } = JSON.parse(String(body)) as { name: string; data: string };
  return withKey(findGatewayRoute(pathname, name), `${name} ${data}`);
}

const withKey = (route: Route | undefined, key: string): ApiRequest | undefined => route && { ...route, key };

function answer({ names, call }: Route, forward: () => Promise<Response>): Promise<Response> {
  const name = names.find((one) => refused.has(one));
  if (!name) return track(forward().then(receive));
  const msg = refused.get(name)!;
  refused.delete(name);
  return Promise.resolve(Response.json(replyFormOf(call).refusal(msg, 1)));
}

/** Returns the reply after its whole body has arrived. */
async function receive(response: Response): Promise<Response> {
  return new Response(await response.text(), { status: response.status, headers: response.headers });
}

/** Holds back the replies to a call. The platform still receives the requests. Returns a function that delivers the replies. */
export function holdReplies(name: CallName): () => Promise<void> {
  let deliver = () => {};
  const promise = new Promise<void>((done) => (deliver = done));
  const entry = { promise, deliver };
  held.set(name, entry);
  return async () => {
    if (held.get(name) === entry) held.delete(name);
    deliver();
    await settle();
  };
}

/** Loses the reply to the next request of a call. The platform still receives the request. */
export const loseNextReply = (name: CallName): void => void lost.add(name);

/** Refuses the next request of a call. The platform doesn't receive the request. */
export const refuseNextRequest = (name: CallName, msg = "服务繁忙"): void => void refused.set(name, msg);

/** Replaces the sandbox's replies until the test ends. */
export const interceptRequests = (interceptor: Interceptor): void => void (intercept = interceptor);

/** Returns how many requests of a call have been sent in this test. */
export const countSent = (name: CallName): number => sent.get(name) ?? 0;

/** Cuts the connection: requests fail at once. */
export async function goOffline(): Promise<void> {
  isOnline = false;
  window.dispatchEvent(new Event("offline"));
  await settle();
}

/** Restores the connection. The app then repeats failed queries, including those whose replies were lost. */
export async function goOnline(): Promise<void> {
  isOnline = true;
  window.dispatchEvent(new Event("online"));
  await settle();
}

export async function resetConnection(): Promise<void> {
  isOnline = true;
  intercept = () => undefined;
  for (const { deliver } of held.values()) deliver();
  for (const rules of [held, lost, refused]) rules.clear();
  await settle();
  sent.clear();
}

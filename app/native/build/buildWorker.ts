import { tappedNotice } from "../platform/tappedNotice";
import { FILES, NEXT, PAGE, START, TAPPED_NOTICE, TRY_NEXT } from "./buildStores";

/*
 * Hands out the build that the phone keeps, so that the app starts without a network. Which build that is, the
 * app's pages decide by what they put into the stores. Whatever isn't the app's own page or one of its files goes
 * to the network as if there were no worker. It also takes the taps on notices, which phones give to nobody else.
 */

interface WorkerEvent extends Event {
  waitUntil(work: Promise<unknown> | undefined): void;
}

interface Route {
  condition: object;
  source: string | { cacheName: string };
}

interface InstallEvent extends WorkerEvent {
  /** Browsers that have it follow the routes by themselves, without waking the worker. */
  addRoutes?(routes: Route[]): Promise<void>;
}

interface FetchEvent extends WorkerEvent {
  request: Request;
  respondWith(reply: Promise<Response>): void;
}

interface NoticeEvent extends WorkerEvent {
  notification: Notification;
}

interface AppPage {
  url: string;
  focus(): Promise<unknown>;
  postMessage(message: unknown): void;
}

interface WorkerScope {
  skipWaiting(): Promise<void>;
  clients: {
    claim(): Promise<void>;
    matchAll(kind: { type: "window"; includeUncontrolled: true }): Promise<AppPage[]>;
    openWindow(address: string): Promise<unknown>;
  };
  addEventListener(kind: "install", listener: (event: InstallEvent) => void): void;
  addEventListener(kind: "activate", listener: (event: WorkerEvent) => void): void;
  addEventListener(kind: "fetch", listener: (event: FetchEvent) => void): void;
  addEventListener(kind: "notificationclick", listener: (event: NoticeEvent) => void): void;
}

const worker = globalThis as unknown as WorkerScope;

const APP_ROUTES: Route[] = [
  { condition: { requestMode: "navigate", urlPattern: { pathname: PAGE, search: TRY_NEXT.slice(1) } }, source: "fetch-event" },
  { condition: { requestMode: "navigate", urlPattern: { pathname: PAGE } }, source: { cacheName: START } },
  { condition: { urlPattern: `${FILES}*` }, source: "cache" },
];

/** Sends all other requests out without waking the worker. Without a protocol the pattern would only match the worker's own address. */
const NETWORK_ROUTE: Route = { condition: { urlPattern: { protocol: "*" } }, source: "network" };

worker.addEventListener("install", (event) => {
  void worker.skipWaiting();
  event.waitUntil(addRoutes(event));
});

/** Adds the routes that the browser supports. It asks the worker about all other requests. */
async function addRoutes(event: InstallEvent): Promise<void> {
  try {
    await event.addRoutes?.([...APP_ROUTES, NETWORK_ROUTE]);
  } catch {
    // Never the network route alone: the app's own page and files would no longer come from the stores.
    await event.addRoutes?.(APP_ROUTES).catch(() => {});
  }
}

worker.addEventListener("activate", (event) => event.waitUntil(worker.clients.claim()));

worker.addEventListener("fetch", (event) => {
  const { request } = event;
  const { origin, pathname, search } = new URL(request.url);
  if (origin !== location.origin) return;
  if (request.mode === "navigate" && pathname === PAGE) event.respondWith(page(request, search === TRY_NEXT));
  else if (pathname.startsWith(FILES)) event.respondWith(file(request));
});

async function page(request: Request, triesNext: boolean): Promise<Response> {
  const next = triesNext && (await findStored(PAGE, { cacheName: NEXT }));
  // Should it not come up, the same address leads to the build before it.
  if (next) await caches.delete(NEXT);
  return next || (await findStored(PAGE, { cacheName: START })) || fetch(request);
}

/** Whichever build it belongs to: a page knows the names of its own build's files alone. */
async function file(request: Request): Promise<Response> {
  return (await findStored(request)) ?? fetch(request);
}

/** Returns undefined if the stores are damaged, so that the app can still start from the network. */
async function findStored(address: string | Request, options?: MultiCacheQueryOptions): Promise<Response | undefined> {
  try {
    return await caches.match(address, options);
  } catch {
    return undefined;
  }
}

worker.addEventListener("notificationclick", (event) => {
  event.notification.close();
  event.waitUntil(openNotice(event.notification.data));
});

async function openNotice(message: unknown): Promise<void> {
  const pages = await worker.clients.matchAll({ type: "window", includeUncontrolled: true });
  const app = pages.find(({ url }) => new URL(url).pathname === PAGE);
  if (!app) {
    await tappedNotice.store(message);
    return void (await worker.clients.openWindow(PAGE));
  }
  // oxlint-disable-next-line unicorn/require-post-message-target-origin -- a worker sees pages of its own origin alone
  app.postMessage({ [TAPPED_NOTICE]: message });
  await app.focus();
}

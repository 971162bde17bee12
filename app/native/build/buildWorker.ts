import { tappedNotification } from "../platform/tappedNotification";
import { FILES, NEXT_CACHE, PAGE, START_CACHE, TAPPED_NOTIFICATION, TRY_NEXT } from "./buildCaches";

/*
 * The service worker. It returns the app's page and files from the caches, so that the app starts without a network. The app
 * chooses the build by writing its page to the caches. All other requests go to the network. The worker also handles taps on
 * notifications, because phones report them only to a worker.
 */

interface WorkerEvent extends Event {
  waitUntil(work: Promise<unknown> | undefined): void;
}

interface Route {
  condition: object;
  source: string | { cacheName: string };
}

interface InstallEvent extends WorkerEvent {
  /** Missing in some browsers. The others follow the routes by themselves, without starting the worker. */
  addRoutes?(routes: Route[]): Promise<void>;
}

interface FetchEvent extends WorkerEvent {
  request: Request;
  respondWith(reply: Promise<Response>): void;
}

interface NotificationEvent extends WorkerEvent {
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
  addEventListener(kind: "notificationclick", listener: (event: NotificationEvent) => void): void;
}

const worker = globalThis as unknown as WorkerScope;

const APP_ROUTES: Route[] = [
  { condition: { requestMode: "navigate", urlPattern: { pathname: PAGE, search: TRY_NEXT.slice(1) } }, source: "fetch-event" },
  { condition: { requestMode: "navigate", urlPattern: { pathname: PAGE } }, source: { cacheName: START_CACHE } },
  { condition: { urlPattern: `${FILES}*` }, source: "cache" },
];

/** Sends all other requests to the network. Without `protocol`, the pattern would match only the worker's own address. */
const NETWORK_ROUTE: Route = { condition: { urlPattern: { protocol: "*" } }, source: "network" };

worker.addEventListener("install", (event) => {
  void worker.skipWaiting();
  event.waitUntil(addRoutes(event));
});

/** Adds the routes that the browser supports. Requests without a route start the worker. */
async function addRoutes(event: InstallEvent): Promise<void> {
  try {
    // Adds all routes in one call, because the network route alone would also match the app's page and files.
    await event.addRoutes?.([...APP_ROUTES, NETWORK_ROUTE]);
  } catch {
    // The browser may not support the network route.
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
  const next = triesNext && (await findStored(PAGE, { cacheName: NEXT_CACHE }));
  // Deleted now, so that the next request gets the previous build if the new one doesn't start.
  if (next) await caches.delete(NEXT_CACHE);
  return next || (await findStored(PAGE, { cacheName: START_CACHE })) || fetch(request);
}

/** Searches the caches of all builds. File names change with the content, so the file is always the right one. */
async function file(request: Request): Promise<Response> {
  return (await findStored(request)) ?? fetch(request);
}

/** Returns undefined if the caches are damaged, so that the app can still start from the network. */
async function findStored(address: string | Request, options?: MultiCacheQueryOptions): Promise<Response | undefined> {
  try {
    return await caches.match(address, options);
  } catch {
    return undefined;
  }
}

worker.addEventListener("notificationclick", (event) => {
  event.notification.close();
  event.waitUntil(openNotification(event.notification.data));
});

async function openNotification(message: unknown): Promise<void> {
  const pages = await worker.clients.matchAll({ type: "window", includeUncontrolled: true });
  const app = pages.find(({ url }) => new URL(url).pathname === PAGE);
  if (!app) {
    await tappedNotification.store(message);
    return void (await worker.clients.openWindow(PAGE));
  }
  // oxlint-disable-next-line unicorn/require-post-message-target-origin -- a worker only finds pages of its own origin
  app.postMessage({ [TAPPED_NOTIFICATION]: message });
  await app.focus();
}

import { createHash } from "node:crypto";
import { vi } from "vitest";
import { withSettings, type PageSettings } from "@/native/build/appPage";

interface TestBuild {
  commitId: string;
  /** Returns whether the build can run with these settings. By default, it runs with any. */
  startsWith?: (settings: PageSettings) => boolean;
}

interface Request {
  url: string;
  mode: "navigate" | "cors";
}

interface StoredFile {
  body: ArrayBuffer;
  headers: [string, string][];
}

/** The outcome of opening the app. */
interface Visit {
  /** The settings with which the app has started. Undefined if it hasn't started, or was closed during the visit. */
  settings: PageSettings | undefined;
  /** The number of browser calls that take time, such as requests and accesses to stored files. The app can be closed after each. */
  steps: number;
  /** The number of pages that were loaded. */
  pages: number;
  /** The texts of the dialogs that the app has shown. */
  messages: string[];
}

const origin = "https://app.example";
const emptyPage = '<script type="application/json" id="build-config">{}</script>';
const never = () => new Promise<never>(() => {});

/**
 * A simulated phone that stores builds, and the server from which it gets them. Runs the app's real code for updates and its real
 * service worker. Each browser call that takes time, such as a request or an access to a stored file, is a step. The app can be closed
 * after each step.
 */
export class UpdatingPhone {
  /** The deployment's settings in the page that the server sends. */
  settings: PageSettings & Record<string, unknown> = {};
  /** Returns the headers with which the server sends the page. */
  headers = (): Record<string, string> => ({});
  isOnline = true;
  /** Whether the browser's cache storage is full. */
  isFull = false;
  /** Whether the browser can no longer read its cache storage. */
  isDamaged = false;
  /** Replies in place of the server, like a public network that requires a sign-in. */
  intercept?: (path: string) => Response | void;
  /** The ids of the builds that other tabs run. */
  otherTabs: string[] = [];

  /** The paths of all requests that have reached the server. */
  readonly requests: string[] = [];

  readonly #builds: TestBuild[] = [];
  readonly #stores = new Map<string, Map<string, StoredFile>>();
  #hasWorker = false;
  #visit: Visit = { settings: undefined, steps: 0, pages: 0, messages: [] };
  #mostSteps = Infinity;
  /** The running page. Earlier pages stop at their next step. */
  #page = { hasEnded: false, pendingSteps: 0 };

  /** Replaces the build on the server. */
  deploy(build: TestBuild): void {
    this.#builds.push(build);
  }

  get storedBuilds(): string[] {
    return [...this.#stores.keys()].filter((name) => name.startsWith("build ")).map((name) => name.slice(6));
  }

  /** The headers of the page with which the app starts next. */
  get startHeaders(): Headers {
    return new Headers(this.#stores.get("start")?.get("/")?.headers);
  }

  /** Opens the app, confirms its dialogs, and closes it when it is idle, or after `mostSteps` steps. */
  async open({ mostSteps = Infinity } = {}): Promise<Visit> {
    this.#visit = { settings: undefined, steps: 0, pages: 0, messages: [] };
    this.#mostSteps = mostSteps;
    let start: { address: string; type: string } | undefined = { address: "/", type: "navigate" };
    while (start && !this.#isClosed()) start = await this.#showPage(start);
    if (this.#isClosed()) this.#visit.settings = undefined;
    return this.#visit;
  }

  #isClosed(): boolean {
    return this.#visit.steps > this.#mostSteps;
  }

  /** Loads a page and waits until it is idle. If it reloads itself, returns the address and type of the next page load. */
  async #showPage({ address, type }: { address: string; type: string }) {
    const visit = this.#visit;
    visit.pages += 1;
    visit.settings = undefined;
    const page = { hasEnded: false, pendingSteps: 0 };
    this.#page = page;
    const reload = vi.fn<() => void>(() => void (page.hasEnded = true));
    const place = { origin, href: origin, search: address.slice(1), reload };
    this.#stubPhone(place);
    vi.spyOn(performance, "getEntriesByType").mockReturnValue([{ type } as unknown as PerformanceEntry]);
    vi.spyOn(document, "baseURI", "get").mockReturnValue(`${origin}/`);
    vi.resetModules();
    vi.doMock("@/native/build/whenNetworkIdle", () => ({ whenNetworkIdle: () => this.#step(() => {}) }));
    vi.doMock("@/native/keyValueStore", () => ({ keyValueStore: this.#keyValueStore }));
    const askWorker = await this.#loadWorker();

    let isLoading = true;
    void this.#runPage(askWorker, address).then(() => (isLoading = false));
    await this.#untilQuiet(() => isLoading);
    page.hasEnded = true;
    return reload.mock.calls.length > 0 ? { address: `/${place.search}`, type: "reload" } : undefined;
  }

  async #runPage(load: (request: Request) => Promise<Response>, address: string): Promise<void> {
    vi.stubGlobal("fetch", (url: string | Request) =>
      this.#step(() => (typeof url === "string" ? load({ url: new URL(url, origin).href, mode: "cors" }) : this.#network(url.url))),
    );
    try {
      document.body.innerHTML = await (await load({ url: `${origin}${address}`, mode: "navigate" })).text();
      const { ownSettings } = await import("@/native/build/appPage");
      const settings = ownSettings();
      const commitId = settings.app!.commitId!;
      const build = this.#builds.find((one) => one.commitId === commitId)!;
      const code = await load({ url: `${origin}/assets/${commitId}.js`, mode: "cors" });
      if (!code.ok || build.startsWith?.(settings) === false) return;

      const { hotUpdate } = await import("@/native/build/hotUpdate");
      this.#visit.settings = settings;
      hotUpdate.configure({ serverUrl: origin, deploymentKey: "", commitId });
      void hotUpdate.notifyAppReady();
      void hotUpdate.sync();
    } catch {
      // Nothing starts if the page can't be loaded, for example without a network.
    }
  }

  async #untilQuiet(isLoading: () => boolean): Promise<void> {
    for (let quietTurns = 0; quietTurns < 8 && !this.#page.hasEnded && !this.#isClosed(); quietTurns++) {
      await new Promise(setImmediate);
      const dialog = document.querySelector("dialog[open]");
      if (isLoading() || this.#page.pendingSteps > 0 || dialog) quietTurns = 0;
      if (!dialog) continue;
      this.#visit.messages.push(dialog.getAttribute("aria-label")!);
      const buttons = [...dialog.querySelectorAll("button")];
      (buttons.find(({ textContent }) => textContent === "确定") ?? buttons[0]!).click();
    }
  }

  async #step<Result>(work: () => Result | Promise<Result>): Promise<Result> {
    const page = this.#page;
    this.#visit.steps += 1;
    if (this.#isClosed()) return never();
    page.pendingSteps += 1;
    try {
      return await work();
    } finally {
      page.pendingSteps -= 1;
      if (page.hasEnded || this.#isClosed()) await never();
    }
  }

  /** Returns a function that sends the page's requests, through the service worker if one is installed. */
  async #loadWorker(): Promise<(request: Request) => Promise<Response>> {
    const listeners: Record<string, (event: object) => void> = {};
    const { addEventListener } = globalThis;
    globalThis.addEventListener = (kind: string, listener: unknown) => void (listeners[kind] = listener as (event: object) => void);
    await import("@/native/build/buildWorker");
    globalThis.addEventListener = addEventListener;
    return async (request) => {
      let reply: Promise<Response> | undefined;
      if (this.#hasWorker) listeners.fetch!({ request, respondWith: (given: Promise<Response>) => void (reply = given) });
      return reply ?? this.#network(request.url);
    };
  }

  async #network(address: string): Promise<Response> {
    if (!this.isOnline) throw new TypeError("Failed to fetch");
    const { pathname } = new URL(address);
    this.requests.push(pathname);
    const intercepted = this.intercept?.(pathname);
    if (intercepted) return intercepted;
    const { commitId } = this.#builds.at(-1)!;
    const files = ["assets/pdfWorker.js", `assets/${commitId}.js`, "assets/shared.js"];
    if (pathname === "/build.json") {
      const integrity = (path: string) => `sha256-${createHash("sha256").update(path).digest("base64")}`;
      return Response.json({ commitId, files: files.map((path) => ({ path, size: path.length, integrity: integrity(path) })) });
    }
    if (pathname === "/") {
      const { app } = this.settings;
      return new Response(withSettings(emptyPage, { ...this.settings, app: { ...app, commitId } }), { headers: this.headers() });
    }
    const path = pathname.slice(1);
    return files.includes(path) ? new Response(path) : new Response("", { status: 404 });
  }

  #stubPhone(place: { search: string }): void {
    const serviceWorker = { register: () => this.#step(() => void (this.#hasWorker = true)), ready: Promise.resolve() };
    const held = this.otherTabs.map((commitId) => `build ${commitId}`);
    const locks = {
      request: async (name: string, { ifAvailable }: { ifAvailable?: boolean }, use: (lock: object | null) => unknown) => {
        if (ifAvailable) return this.#step(() => use(held.includes(name) ? null : {}));
        await this.#step(() => void held.push(name));
        return use({});
      },
    };
    vi.stubGlobal("navigator", { serviceWorker, locks, userActivation: { hasBeenActive: false } });
    vi.stubGlobal("history", {
      replaceState: (_state: unknown, _title: string, address: string) => (place.search = address.replace("/", "")),
    });
    vi.stubGlobal("location", place);
    vi.stubGlobal("isSecureContext", true);
    vi.stubGlobal("requestIdleCallback", (work: () => void) => void this.#step(() => {}).then(work));
    const { subtle } = globalThis.crypto;
    vi.spyOn(subtle, "digest").mockImplementation((_name, content) =>
      this.#step(() => {
        const digest = createHash("sha256")
          .update(new Uint8Array(content as ArrayBuffer))
          .digest();
        return new Uint8Array(digest).buffer;
      }),
    );
    vi.stubGlobal("caches", this.#caches());
  }

  readonly #keyValueStore = {
    get: (key: string) => this.#step(() => localStorage.getItem(key)),
    set: (key: string, text: string) => this.#step(() => localStorage.setItem(key, text)),
    remove: (key: string) => this.#step(() => localStorage.removeItem(key)),
  };

  #caches() {
    const nameOf = (file: string | Request) => new URL(typeof file === "string" ? file : file.url, origin).pathname;
    const find = (name: string, stores: Iterable<Map<string, StoredFile> | undefined>) => {
      const file = [...stores].find((store) => store?.has(name))?.get(name);
      return file && new Response(file.body, { headers: file.headers });
    };
    return {
      keys: () => this.#step(() => [...this.#stores.keys()]),
      delete: (name: string) => this.#step(() => this.#stores.delete(name)),
      match: (file: string | Request, { cacheName }: { cacheName?: string } = {}) =>
        this.#step(() => {
          if (this.isDamaged) throw new DOMException("", "UnknownError");
          return find(nameOf(file), cacheName ? [this.#stores.get(cacheName)] : this.#stores.values());
        }),
      open: (name: string) =>
        this.#step(() => {
          const store = this.#stores.get(name) ?? new Map<string, StoredFile>();
          this.#stores.set(name, store);
          return { put: (file: string, reply: Response) => this.#step(() => this.#put(store, nameOf(file), reply)) };
        }),
    };
  }

  async #put(store: Map<string, StoredFile>, name: string, reply: Response): Promise<void> {
    if (this.isFull) throw new DOMException("", "QuotaExceededError");
    store.set(name, { body: await reply.arrayBuffer(), headers: [...reply.headers] });
  }
}

import { PAGE } from "./buildCaches";

/** The part of the deployment's settings that updates need. `BuildConfig` contains all settings. */
export interface PageSettings {
  app?: { name?: string; commitId?: string };
  /** The page's own policy headers, which a running page can't read. Only in pages that `storedBuilds.renewPage` has stored. */
  pageHeaders?: Record<string, string>;
}

export interface AppPage {
  text: string;
  settings: PageSettings;
  headers: Headers;
}

/** Returns the settings of the running page, or an empty record if there are none. */
export function ownSettings(): PageSettings {
  const text = globalThis.document?.getElementById("build-config")?.textContent?.trim();
  return text ? (JSON.parse(text) as PageSettings) : {};
}

const SETTINGS_SCRIPT = /(<script\b[^>]*\bid="build-config"[^>]*>)([^<]*)(<\/script>)/;

/** Returns the settings in a page's HTML, or undefined if that isn't the app's page. */
export function settingsIn(page: string): PageSettings | undefined {
  const text = SETTINGS_SCRIPT.exec(page)?.[2];
  return text === undefined ? undefined : (JSON.parse(text) as PageSettings);
}

/** Returns the page with these settings. Its title, which notifications also show, becomes the app's name. */
export function withSettings(page: string, settings: PageSettings): string {
  const text = JSON.stringify(settings).replaceAll("<", "\\u003c");
  const configured = page.replace(SETTINGS_SCRIPT, (_all, before: string, _old: string, after: string) => before + text + after);
  const title = settings.app?.name?.replaceAll("&", "&amp;").replaceAll("<", "&lt;");
  return title ? configured.replace(/(?<=<title>)[^<]*/, () => title) : configured;
}

/** The headers that decide what a page may do. A stored page keeps those with which it was stored. */
const POLICY_HEADERS = [
  "Content-Security-Policy",
  "Permissions-Policy",
  "Referrer-Policy",
  "X-Frame-Options",
  "Cross-Origin-Opener-Policy",
  "Cross-Origin-Embedder-Policy",
];

/** Reads the app's page, and adds its headers to the settings. Returns undefined for any other page, such as a network's sign-in. */
export async function readPage(reply: Response): Promise<AppPage | undefined> {
  const { headers } = reply;
  const text = await reply.text();
  const settings = settingsIn(text);
  // A nonce differs in every response.
  const pageHeaders = Object.fromEntries(
    POLICY_HEADERS.flatMap((name) => (headers.has(name) ? [[name, headers.get(name)!.replaceAll(/'nonce-[^']*'/g, "'nonce'")]] : [])),
  );
  return settings && { text, settings: { ...settings, pageHeaders }, headers };
}

const TIMEOUT_MS = 15_000;

/** Loads the app's current page from the server, without cookies, so that nothing in it is meant for one adviser alone. */
export function fetchPage(): Promise<Response> {
  // With "no-cache", some servers would reply without the headers if the page hasn't changed.
  return fetch(PAGE, { cache: "reload", credentials: "omit", signal: AbortSignal.timeout(TIMEOUT_MS) });
}

import { PAGE } from "./buildCaches";

/** The part of the deployment's settings that updates need. `BuildConfig` contains all settings. */
export interface PageSettings {
  app?: { name?: string; commitId?: string };
  /**
   * The policy headers of the page, such as `Content-Security-Policy`. They are stored here because a running page can't read
   * its own headers. Only pages that `storedBuilds.renewPage` has stored contain them.
   */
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

/** Returns the page with these settings. The title of the page becomes the app's name, because notifications show it, too. */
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

/**
 * Reads the app's page, and adds its headers to the settings. Returns undefined for any other page, such as the sign-in page of
 * a public Wi-Fi.
 */
export async function readPage(reply: Response): Promise<AppPage | undefined> {
  const { headers } = reply;
  const text = await reply.text();
  const settings = settingsIn(text);
  // Nonces are replaced, because they differ in every response.
  const pageHeaders = Object.fromEntries(
    POLICY_HEADERS.flatMap((name) => (headers.has(name) ? [[name, headers.get(name)!.replaceAll(/'nonce-[^']*'/g, "'nonce'")]] : [])),
  );
  return settings && { text, settings: { ...settings, pageHeaders }, headers };
}

const TIMEOUT_MS = 15_000;

/**
 * Loads the app's current page from the server. Sends no cookies, so that the page contains nothing that is meant for one
 * adviser alone.
 */
export function fetchPage(): Promise<Response> {
  // With "no-cache", some servers would reply without the headers if the page hasn't changed.
  return fetch(PAGE, { cache: "reload", credentials: "omit", signal: AbortSignal.timeout(TIMEOUT_MS) });
}

import { PAGE } from "./buildStores";

/** The settings of the deployment, as the page carries them. Only what concerns the page itself is named here. */
export interface PageSettings {
  app?: { commitId?: string };
  /** The headers that rule the page, written down where they have changed: a running page can't read its own. */
  pageHeaders?: Record<string, string>;
}

export interface AppPage {
  text: string;
  settings: PageSettings;
  headers: Headers;
}

/** The settings of the running page; empty where there is no page, or nobody has put any in. */
export function ownSettings(): PageSettings {
  const text = globalThis.document?.getElementById("build-config")?.textContent?.trim();
  return text ? (JSON.parse(text) as PageSettings) : {};
}

const place = /(<script\b[^>]*\bid="build-config"[^>]*>)([^<]*)(<\/script>)/;

/** Undefined if it isn't the app's page. */
export function settingsIn(page: string): PageSettings | undefined {
  const text = place.exec(page)?.[2];
  return text === undefined ? undefined : (JSON.parse(text) as PageSettings);
}

export function withSettings(page: string, settings: PageSettings): string {
  const text = JSON.stringify(settings).replaceAll("<", "\\u003c");
  return page.replace(place, (_all, before: string, _old: string, after: string) => before + text + after);
}

/** A page that the phone keeps goes on with the headers it came with. These decide what it may do. */
const RULING_HEADERS = [
  "Content-Security-Policy",
  "Permissions-Policy",
  "Referrer-Policy",
  "X-Frame-Options",
  "Cross-Origin-Opener-Policy",
  "Cross-Origin-Embedder-Policy",
];

/** Reads the app's page with its headers among the settings. Undefined if the reply is another page, such as a network's sign-in. */
export async function readPage(reply: Response): Promise<AppPage | undefined> {
  const { headers } = reply;
  const text = await reply.text();
  const settings = settingsIn(text);
  // A nonce differs at every response.
  const pageHeaders = Object.fromEntries(
    RULING_HEADERS.flatMap((name) => (headers.has(name) ? [[name, headers.get(name)!.replaceAll(/'nonce-[^']*'/g, "'nonce'")]] : [])),
  );
  return settings && { text, settings: { ...settings, pageHeaders }, headers };
}

const PATIENCE_MS = 15_000;

/** The server's present page, with nothing in it that is meant for one adviser alone. */
export function fetchPage(): Promise<Response> {
  // Not "no-cache": where the page itself is the same, some servers leave its other headers out.
  return fetch(PAGE, { cache: "reload", credentials: "omit", signal: AbortSignal.timeout(PATIENCE_MS) });
}

import { PAGE } from "./buildStores";

/** What the page says of the deployment. Here only the build counts to which the page belongs. */
export interface PageSettings {
  app?: { commitId?: string };
}

/** What the running page says; nothing where there is no page, or nobody has put anything in. */
export function ownSettings(): PageSettings {
  const text = globalThis.document?.getElementById("build-config")?.textContent?.trim();
  return text ? (JSON.parse(text) as PageSettings) : {};
}

const place = /(<script\b[^>]*\bid="build-config"[^>]*>)([^<]*)(<\/script>)/;

/** Nothing where it isn't the app's page. */
export function settingsIn(page: string): PageSettings | undefined {
  const text = place.exec(page)?.[2];
  return text === undefined ? undefined : (JSON.parse(text) as PageSettings);
}

export function withSettings(page: string, settings: PageSettings): string {
  const text = JSON.stringify(settings).replaceAll("<", "\\u003c");
  return page.replace(place, (_all, before: string, _old: string, after: string) => before + text + after);
}

/** The server's present page, with nothing in it that is meant for one adviser alone. */
export function fetchPage(): Promise<Response> {
  return fetch(PAGE, { cache: "no-cache", credentials: "omit" });
}

import { env } from "@/common/env";
import { screenName, type ScreenName } from "@/common/screenName";
import { store } from "@/store/store";
import type { ActionRoute, LinkInput } from "./ActionRoute";
import { actionRoutes, type RouteGroup } from "./actionRoutes";
import { fillContextQuery } from "./fillContextQuery";

/** The content of a link. Without a `screen`, the link has no target. */
export interface DecodedAction {
  screen?: ScreenName;
  /** The index of the tab that the link opens. Missing if the link opens no tab, or the enterprise doesn't have this tab. */
  index?: number;
  subscribe?: ActionRoute["subscribe"];
  data: Record<string, string>;
}

export const isActionHttps = (link: string) => /^https?:\/\//.test(link);
/** Some configured links start with "://", without a scheme. */
export const isActions = (link: string) => /^(action)?:\/\//.test(link);
/** The app can't open mini-programs. */
export const isActionWechatMiniProgram = (link: string) => link.startsWith("wmpins://");

/**
 * Decodes a link from the enterprise's configuration, banners or messages. "action://market/list" opens a screen of the
 * app, and "https://…" a web page. Anything else is a path on the enterprise's site.
 */
export function decodeAction(link: string): DecodedAction {
  if (isActionHttps(link)) return webPage(link);
  if (isActionWechatMiniProgram(link)) return { data: {} };
  if (!isActions(link)) return webPage(ownPage(link));
  const [path = "", query = ""] = link.split("?");
  const route = routeOf(path.slice(path.indexOf("://") + 3).split("/"));
  const data = pairsOf(query);
  return route ? { ...route, index: route.isTab && tabIndexOf(route.screen), data } : { data };
}

/** Skips unknown segments, and starts the search again with the next one. */
function routeOf(segments: string[]): ActionRoute | undefined {
  let found: RouteGroup | ActionRoute | undefined;
  for (const segment of segments) {
    const group: RouteGroup = found && !isRoute(found) ? found : actionRoutes;
    found = Object.hasOwn(group, segment) ? group[segment] : undefined;
  }
  return found && isRoute(found) ? found : undefined;
}

const isRoute = (entry: RouteGroup | ActionRoute): entry is ActionRoute => typeof entry.screen === "string";

/** Returns the values without decoding them. Pairs without a value are left out. */
function pairsOf(query: string): Record<string, string> {
  const pairs = query.split("&").map((pair) => pair.split("="));
  return Object.fromEntries(pairs.flatMap(([name, value]) => (name && value ? [[name, value]] : [])));
}

function tabIndexOf(screen: ScreenName): number | undefined {
  const tabs = store.getState().tabbar.tabModal[0]?.passProps.tabs ?? [];
  const index = tabs.findIndex((tab) => tab.screenName === screen);
  return index < 0 ? undefined : index;
}

/**
 * Returns the address of a page of the enterprise. In "{insH5}/insurance", `insH5` is the setting with the base address.
 * Other paths belong to the enterprise's main site.
 */
function ownPage(link: string): string {
  const [prefix = "", name = ""] = /^\{(\w+)\}/.exec(link) ?? [];
  const base = Object.hasOwn(env.kro, name) ? env.kro[name as keyof typeof env.kro] : undefined;
  return base && typeof base === "string" ? base + link.slice(prefix.length) : env.kro.baseH5 + link;
}

const webPage = (address: string): DecodedAction => ({
  screen: screenName.H5SCREEN,
  subscribe: (input: LinkInput) => ({ ...input, source: { uri: fillContextQuery(input.context, address) } }),
  data: {},
});

import { env } from "@/common/env";
import { screenName, type ScreenName } from "@/common/screenName";
import { store } from "@/store/store";
import type { ActionRoute, LinkInput } from "./ActionRoute";
import { actionRoutes, type RouteGroup } from "./actionRoutes";
import { fillContextQuery } from "./fillContextQuery";

/** What a link says by itself. Without a screen it leads nowhere. */
export interface DecodedAction {
  screen?: ScreenName;
  /** The place of the main screen's tab that it names. Missing if the enterprise has no such tab. */
  index?: number;
  subscribe?: ActionRoute["subscribe"];
  data: Record<string, string>;
}

export const isActionHttps = (link: string) => /^https?:\/\//.test(link);
/** Some descriptions leave out the scheme's name. */
export const isActions = (link: string) => /^(action)?:\/\//.test(link);
/** A mini-program can't be started from here. */
export const isActionWechatMiniProgram = (link: string) => link.startsWith("wmpins://");

/**
 * Links come from the enterprise's descriptions, banners and messages: "action://market/list" names a screen, an
 * address a web page, and anything else a page of the enterprise's site.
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

/** A segment that names nothing is passed over: the search begins anew with the next one. */
function routeOf(segments: string[]): ActionRoute | undefined {
  let found: RouteGroup | ActionRoute | undefined;
  for (const segment of segments) {
    const group: RouteGroup = found && !isRoute(found) ? found : actionRoutes;
    found = Object.hasOwn(group, segment) ? group[segment] : undefined;
  }
  return found && isRoute(found) ? found : undefined;
}

const isRoute = (entry: RouteGroup | ActionRoute): entry is ActionRoute => typeof entry.screen === "string";

/** The values stand as the link has them; a pair without one counts for nothing. */
function pairsOf(query: string): Record<string, string> {
  const pairs = query.split("&").map((pair) => pair.split("="));
  return Object.fromEntries(pairs.flatMap(([name, value]) => (name && value ? [[name, value]] : [])));
}

function tabIndexOf(screen: ScreenName): number | undefined {
  const tabs = store.getState().tabbar.tabModal[0]?.passProps.tabs ?? [];
  const index = tabs.findIndex((tab) => tab.screenName === screen);
  return index < 0 ? undefined : index;
}

/** "{insH5}/insurance" lies at the base of that name, a path without one at the enterprise's site. */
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

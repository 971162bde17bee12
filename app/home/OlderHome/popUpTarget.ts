import { api, screenName } from "@/common";
import type { SignedIn } from "@/common/User";
import { parseLegacyAction } from "@/links/parseLegacyAction";
import type { ScreenToOpen } from "@/navigation/Navigator";
import { screenToOpen } from "@/navigation/screenToOpen";
import { normalizeReply, type AnyReply } from "@/net/normalizeReply";

/** The target of a pop-up of the analytics service, or the message that says why it can't be opened. */
export type PopUpTarget = { screen: ScreenToOpen; isModal?: true } | { tab: number } | { refusal?: string };

type Route = (context: SignedIn) => PopUpTarget | Promise<PopUpTarget>;

/** Returns undefined if the link has no target. */
export async function popUpTarget(link: string, context: SignedIn): Promise<PopUpTarget | undefined> {
  const action = parseLegacyAction(link);
  if (!action) return undefined;
  if (action.isOut) return { screen: screenToOpen(screenName.H5SCREEN, { source: { uri: link } }), isModal: true };
  return Object.hasOwn(routes, action.screen) ? routes[action.screen]!(context) : undefined;
}

const routes: Readonly<Record<string, Route>> = {
  [screenName.SERVICE_SERVICE]: () => ({ tab: 1 }),
  [screenName.STUDIO_STUDIO]: () => ({ tab: 2 }),
  [screenName.COLLEGE_COLLEGE]: () => ({ tab: 4 }),

  async smallgift({ user: { id: userId, entId } }) {
    const { success, msg, data: uri } = await api.empsso({ userId, entId });
    return success && uri ? { screen: screenToOpen(screenName.H5SCREEN, { title: "随手礼", source: { uri } }) } : { refusal: msg };
  },

  [screenName.LEADS_HEADLINE]: ifEnabled("HEADLINE", "早报", async (context) => {
    const reply = normalizeReply(await api.getLatestHeadline());
    if (!reply.success) return { refusal: reply.msg };
    return { screen: screenToOpen(screenName.LEADS_HEADLINE, { context, id: reply.data?.headline?.id }) };
  }),
  [screenName.LIVE_SHOW_LIST]: ifPublished(
    "直播",
    () => api.recommendLiveShow(),
    () => screenToOpen(screenName.LIVE_SHOW_LIST),
  ),
  [screenName.EDUCATION_LIST]: ifPublished(
    "投教",
    ({ user: { entId } }) => api.investorEducationIndex({ entId }),
    (context) => screenToOpen(screenName.EDUCATION_LIST, { context }),
  ),

  [screenName.LEADS_POSTER]: ifEnabled("POSTER", "海报", forAdviser(screenName.LEADS_POSTER)),
  [screenName.LEADS_HELPER_TRANSMIT]: ifEnabled("OWNER_CONTENT", "转发助手", forAdviser(screenName.LEADS_HELPER_TRANSMIT)),
  [screenName.LEADS_HELPER_WX]: ifEnabled("CONTENT", "朋友圈助手", forAdviser(screenName.LEADS_HELPER_WX)),
  [screenName.LEADS_TRACK_LIST]: forAdviser(screenName.LEADS_TRACK_LIST),
};

type AdviserScreen = "LEADS_POSTER" | "LEADS_HELPER_TRANSMIT" | "LEADS_HELPER_WX" | "LEADS_TRACK_LIST";

function forAdviser(screen: (typeof screenName)[AdviserScreen]): Route {
  return (context) => ({ screen: screenToOpen(screen, { context, ...context }) });
}

/** Creates a route that refuses to open if the enterprise hasn't enabled the feature. */
function ifEnabled(feature: "HEADLINE" | "POSTER" | "CONTENT" | "OWNER_CONTENT", name: string, route: Route): Route {
  return async (context) => {
    const { success, msg, data } = await api.getMicroMarketing({ entId: context.user.entId });
    if (!success) return { refusal: msg };
    const setting = data?.[feature];
    return setting && setting !== "false" ? route(context) : { refusal: `${name}暂未开启，请联系管理员` };
  };
}

/** Creates a route that refuses to open if there is nothing to show. */
function ifPublished(name: string, send: (context: SignedIn) => Promise<AnyReply>, screen: (context: SignedIn) => ScreenToOpen): Route {
  return async (context) => {
    const { success, msg, data } = normalizeReply(await send(context));
    if (!success) return { refusal: msg };
    const isEmpty = !data || (Array.isArray(data) && data.length === 0);
    return isEmpty ? { refusal: `${name}暂未发布，请联系管理员` } : { screen: screen(context) };
  };
}

import { screenName } from "@/common/screenName";
import { isActionHttps } from "./decodeAction";

/** The targets of links on the older home page. "smallgift" and "fernoIns" aren't names of screens: the caller has to handle them. */
const screens: Readonly<Record<string, string>> = {
  poster: screenName.LEADS_POSTER,
  transmit: screenName.LEADS_HELPER_TRANSMIT,
  helper: screenName.LEADS_HELPER_WX,
  market: screenName.LEADS_TRACK_LIST,
  headline: screenName.LEADS_HEADLINE,
  service: screenName.SERVICE_SERVICE,
  studio: screenName.STUDIO_STUDIO,
  college: screenName.COLLEGE_COLLEGE,
  liveshow: screenName.LIVE_SHOW_LIST,
  smallgift: "smallgift",
  education: screenName.EDUCATION_LIST,
  fernoIns: "fernoIns",
};

interface LegacyAction {
  isOut: boolean;
  /** Empty if the link has no target. */
  screen: string;
  data: Record<string, string | undefined>;
}

export function parseLegacyAction(link: string): LegacyAction | undefined {
  if (isActionHttps(link)) return { isOut: true, screen: screenName.H5SCREEN, data: { uri: link } };
  const [path = "", query = ""] = link.split("?");
  if (!path) return undefined;
  const [segment = ""] = path.slice("action://".length).split("/");
  const pairs = query ? query.split("&").map((pair) => pair.split("=")) : [];
  return {
    isOut: false,
    screen: Object.hasOwn(screens, segment) ? screens[segment]! : "",
    data: Object.fromEntries(pairs.map(([name, value]) => [name, value])),
  };
}

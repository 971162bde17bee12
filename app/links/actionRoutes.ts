import { env } from "@/common/env";
import { safeParse } from "@/common/safeParse";
import { screenName } from "@/common/screenName";
import { api } from "@/net/api";
import { insurancePage } from "@/net/links";
import { type ActionRoute, type AdviserInput, type LinkInput, LinkRefusal, opens, opensForAdviser, tab } from "./ActionRoute";
import { serviceRoutes } from "./serviceRoutes";

/** Routes by the segments of a link's path, for example "action://market/talent/list". */
export interface RouteGroup {
  [segment: string]: ActionRoute | RouteGroup;
}

// These functions create the parameters of a screen. Later values replace earlier ones with the same name.

const whole = (input: LinkInput) => input;
/** Adds the adviser and the token as separate parameters, as older screens need them. */
const flat = ({ context, ...others }: LinkInput) => ({ ...context, ...others });
const adviser = ({ context: { user, token }, ...others }: AdviserInput) => ({ user, token, ...others });

const course = ({ data, ...others }: LinkInput) => ({ course: { ...data, id: safeParse.id(data.id) ?? "" }, ...others });
const educationCourse = (input: LinkInput) => ({ ...course(input), fromMarketing: String(input.data.fromMarketing) === "true" });

/** Opens one of the enterprise's web pages. Its address contains the adviser's data. */
const webPage = (addressFor: (input: AdviserInput) => string) =>
  opensForAdviser(screenName.H5SCREEN, (input) => {
    const { context: _context, ...others } = input;
    return { source: { uri: addressFor(input) }, ...others };
  });

const hongkongPage = (path: string) =>
  opensForAdviser(screenName.SERVICE_ONLINEINS, ({ context: { user, token }, ...others }) => ({
    uri: insurancePage(path, { entId: user.entId, token }),
    showWatermark: false,
    ...others,
  }));

export const actionRoutes: RouteGroup = {
  home: { tab: tab(screenName.HOME) },
  studio: { tab: tab(screenName.STUDIO_STUDIO) },
  investor: { tab: tab(screenName.INVESTOR_INVESTOR) },
  college: { tab: tab(screenName.COLLEGE_COLLEGE) },

  card: { detail: opensForAdviser(screenName.LEADS_CARD, adviser) },
  poster: { list: opens(screenName.LEADS_POSTER) },
  transmit: {
    detail: opensForAdviser(screenName.LEADS_HELPER_TRANSMIT, adviser),
    history: { detail: opens(screenName.LEADS_HELPER_TRANSMIT_HISTORY_DETAIL, whole) },
  },
  helper: { list: opens(screenName.LEADS_HELPER_FEEDLIST, whole) },
  headline: { detail: opens(screenName.LEADS_HEADLINE, ({ data, ...others }) => ({ ...data, ...others })) },
  shortVideo: {
    list: webPage(({ context: { token } }) => shortVideosPage(token)),
  },

  course: {
    plain: { detail: opens(screenName.COLLEGE_PLAIN_DETAIL, course) },
    media: { detail: opens(screenName.COLLEGE_VIDEO_DETAIL, course) },
    topic: { detail: opens(screenName.COLLEGE_TOPIC_DETAIL, course) },
  },
  education: {
    list: opens(screenName.EDUCATION_LIST, whole),
    topic: { detail: opens(screenName.EDUCATION_TOPIC_DETAIL, educationCourse) },
    media: { detail: opens(screenName.EDUCATION_MEDIA_DETAIL, educationCourse) },
  },

  insurance: {
    list: opens(screenName.STUDIO_POLICY_QUERY, whole),
    helper: {
      list: opensForAdviser(screenName.INSURANCE_HELPER, (input) => ({
        uri: insurancePage("/insurance", { token: input.context.token }),
        ...input,
      })),
    },
    hongkong: {
      reservation: {
        policy: { list: hongkongPage("/reservation/insPolicy") },
        plan: { tab: hongkongPage("/reservation/plan") },
        book: { list: hongkongPage("/reservation/bookList") },
        bill: { list: hongkongPage("/reservation/bill") },
        order: { list: hongkongPage("/reservation/order") },
      },
      appoint: { list: hongkongPage("/reservation") },
    },
  },

  market: {
    list: opensForAdviser(screenName.LEADS_TRACK_LIST, adviser),
    alert: { list: opensForAdviser(screenName.LEADS_MARKETING_CLUE_ALARM, adviser) },
    bi: { tab: opensForAdviser(screenName.LEADS_MARKETING_CLUE_ANALYSIS, adviser) },
    talent: {
      list: opensForAdviser(screenName.TALENTLIST, adviser),
      detail: opensForAdviser(screenName.TALENTDETAIL, adviser),
    },
    atlas: { list: opens(screenName.LEADS_MARKETING_CLUE_ATLAS, whole) },
  },
  liveshow: {
    list: opens(screenName.LIVE_SHOW_LIST),
    detail: opensForAdviser(screenName.LIVE_SHOW_DETAIL, ({ context: { user, token }, data, ...others }) => ({
      user,
      token,
      ...data,
      ...others,
    })),
  },
  content: {
    list: opensForAdviser(screenName.DISCOVERY_CONTENT_LIST, adviser),
    detail: opens(screenName.DISCOVERY_CONTENT_DETAIL, ({ data, ...others }) => ({
      user: others.context?.user,
      token: others.context?.token,
      param: { value: safeParse.id(data.id) },
      ...others,
    })),
  },
  activity: {
    list: opensForAdviser(screenName.DISCOVERY_ACTIVITY_LIST, adviser),
    detail: opens(screenName.DISCOVERY_ACTIVITY_DETAIL, ({ data, ...others }) => ({
      activity: { no: safeParse.id(data.no) ?? "" },
      ...others,
    })),
  },

  bank: { detail: opens(screenName.BANK, whole) },
  service: {
    tab: tab(screenName.SERVICE_SERVICE),
    ...serviceRoutes,
    wealthNews: { list: opensForAdviser(screenName.SERVICE_WEALTHNEWS_LIST, adviser) },
    wealth: {
      list: opens(screenName.SERVICE_WEALTH_LIST, whole),
      detail: opens(screenName.SERVICE_WEALTH_DETAIL, ({ data, context }) => ({ id: String(data.id ?? ""), context })),
    },
  },
  smallgift: { detail: opensForAdviser(screenName.H5SCREEN, smallGiftShop) },

  profile: {
    tab: opensForAdviser(screenName.USER_PROFILE, ({ context, title }) => ({ context, title })),
  },
  consult: { fee: { tab: opens(screenName.CONSULT_FEE) } },
  performance: { tab: opens(screenName.PERFORMANCE_HISTORY) },
  team: {
    tab: opensForAdviser(screenName.TEAM_NEW, ({ context: { user }, ...others }) => ({ user, isFirstEntry: true, ...others })),
  },
  appoint: { list: opens(screenName.STUDIO_APPOINT) },
  reservation: { tab: opens(screenName.SIGN_RECORD, flat) },
  strategy: { list: opens(screenName.STRATEGY_LIST, (input) => ({ api: api.getAssetsList, ...flat(input) })) },
  tracking: { list: opens(screenName.TRACKING_LIST) },
  invitations: { tab: opens(screenName.INVITATIONS) },
  disclosure: { list: opens(screenName.STUDIO_DISCLOSURE_LIST) },
  cs: { tab: opens(screenName.STUDIO_SUPPORT) },
  calendar: { tab: opens(screenName.CALENDAR_LIST, flat) },
  conversation: { list: opens(screenName.IM_CONVERSATION_LIST) },
  message: { list: opens(screenName.MESSAGELIST, whole) },
  applications: {
    tab: opensForAdviser(screenName.APPLICATIONS, ({ context, title }) => ({ context, title })),
  },
  ferno: {
    home: webPage(({ context: { user, token } }) => {
      const fields = new URLSearchParams({ entId: String(user.entId), token, outId: user.outId, enterSource: "1" });
      return `${env.kro.fernoH5}/#/pages/loading/index?${fields}`;
    }),
  },
};

/** Returns the address of the page with all of the enterprise's short videos. */
export const shortVideosPage = (token: string) =>
  `${env.kro.baseService}/advisor/advShotVideoList?code=1&token=${encodeURIComponent(token)}&isRn=1`;

/** Loads the shop's address from the platform, because it contains the adviser's sign-in. */
async function smallGiftShop({ context, ...others }: AdviserInput) {
  const { success, data, msg } = await api.empsso({ userId: context.user.id, entId: context.user.entId });
  if (!success || !data) return new LinkRefusal(msg || "页面暂时无法打开，请稍后再试");
  return { source: { uri: data }, ...others, interceptUrl: true };
}

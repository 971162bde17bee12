/*
 * Maps the path of an action link to a screen and to the function that creates its parameters.
 * `decodeAction` supplies the route, and `targetOf` then calls its `subscribe` with the opener's
 * parameters and the link's data. The helpers at the top shape this input in the different forms
 * that the screens expect. Routes that need an adviser's data refuse to open without one, and the
 * gift shop's route also asks the platform for its address.
 */
import { env } from "@/common/env";
import { asId } from "@/common/outsideValues";
import { screenName } from "@/common/screenName";
import { api } from "@/net/api";
import { insurancePage } from "@/net/links";
import { type ActionRoute, type AdviserInput, type LinkInput, LinkRefusal, screenRoute, adviserRoute, tabRoute } from "./ActionRoute";
import { serviceRoutes } from "./serviceRoutes";

/** Routes by the segments of a link's path, for example "action://market/talent/list". */
export interface RouteGroup {
  [segment: string]: ActionRoute | RouteGroup;
}

// These functions create the parameters of a screen.

const inputProps = (input: LinkInput) => input;
/** Passes the adviser and the token as parameters of their own instead of in `context`. */
const flatInputProps = ({ context, ...others }: LinkInput) => ({ ...context, ...others });
const adviserProps = ({ context: { user, token }, ...others }: AdviserInput) => ({ user, token, ...others });

/**
 * Moves the link's data into `course`, so "?id=5" becomes a course with the id "5". Without a
 * usable id, the id is an empty string. If the opener passes a `course` of its own, it replaces
 * this one completely, because the other input is spread last.
 */
const courseProps = ({ data, ...others }: LinkInput) => ({ course: { ...data, id: asId(data.id) ?? "" }, ...others });
/**
 * Values in a link are text, whereas an opener's `data` may contain a real boolean. The conversion
 * accepts both "true" and true. A missing value becomes the text "undefined" and therefore false.
 */
const educationCourseProps = (input: LinkInput) => ({ ...courseProps(input), fromMarketing: String(input.data.fromMarketing) === "true" });

/** Creates a route to a web page of the enterprise. The page's address contains the adviser's data. */
const webPage = (addressFor: (input: AdviserInput) => string) =>
  adviserRoute(screenName.H5SCREEN, (input) => {
    // The screen gets the finished address but not the context. The remaining input, such as
    // `title` and `data`, is passed on, and a `source` in it would replace the one created here.
    const { context: _context, ...others } = input;
    return { source: { uri: addressFor(input) }, ...others };
  });

/**
 * Creates a route to an insurance page whose address contains the enterprise's id and the
 * adviser's token. The watermark is off unless the opener passes `showWatermark`, because the
 * other input is spread last.
 */
const hongkongPage = (path: string) =>
  adviserRoute(screenName.SERVICE_ONLINEINS, ({ context: { user, token }, ...others }) => ({
    uri: insurancePage(path, { entId: user.entId, token }),
    showWatermark: false,
    ...others,
  }));

/**
 * The object is created when the module loads, but the address functions run when a link is
 * opened. `shortVideosPage`, a constant defined further down, may therefore be used inside a
 * function here, but not called directly. `smallGiftShop` can be passed by name, because function
 * declarations are hoisted. In `service`, the order matters: a key in `serviceRoutes` would
 * replace `tab`, while `wealthNews` and `wealth` replace keys of the same name from there.
 */
export const actionRoutes: RouteGroup = {
  home: { tab: tabRoute(screenName.HOME) },
  studio: { tab: tabRoute(screenName.STUDIO_STUDIO) },
  investor: { tab: tabRoute(screenName.INVESTOR_INVESTOR) },
  college: { tab: tabRoute(screenName.COLLEGE_COLLEGE) },

  card: { detail: adviserRoute(screenName.LEADS_CARD, adviserProps) },
  poster: { list: screenRoute(screenName.LEADS_POSTER) },
  transmit: {
    detail: adviserRoute(screenName.LEADS_HELPER_TRANSMIT, adviserProps),
    history: { detail: screenRoute(screenName.LEADS_HELPER_TRANSMIT_HISTORY_DETAIL, inputProps) },
  },
  helper: { list: screenRoute(screenName.LEADS_HELPER_FEEDLIST, inputProps) },
  headline: { detail: screenRoute(screenName.LEADS_HEADLINE, ({ data, ...others }) => ({ ...data, ...others })) },
  shortVideo: {
    list: webPage(({ context: { token } }) => shortVideosPage(token)),
  },

  course: {
    plain: { detail: screenRoute(screenName.COLLEGE_PLAIN_DETAIL, courseProps) },
    media: { detail: screenRoute(screenName.COLLEGE_VIDEO_DETAIL, courseProps) },
    topic: { detail: screenRoute(screenName.COLLEGE_TOPIC_DETAIL, courseProps) },
  },
  education: {
    list: screenRoute(screenName.EDUCATION_LIST, inputProps),
    topic: { detail: screenRoute(screenName.EDUCATION_TOPIC_DETAIL, educationCourseProps) },
    media: { detail: screenRoute(screenName.EDUCATION_MEDIA_DETAIL, educationCourseProps) },
  },

  insurance: {
    list: screenRoute(screenName.STUDIO_POLICY_QUERY, inputProps),
    helper: {
      list: adviserRoute(screenName.INSURANCE_HELPER, (input) => ({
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
    list: adviserRoute(screenName.LEADS_TRACK_LIST, adviserProps),
    alert: { list: adviserRoute(screenName.LEADS_MARKETING_CLUE_ALARM, adviserProps) },
    bi: { tab: adviserRoute(screenName.LEADS_MARKETING_CLUE_ANALYSIS, adviserProps) },
    talent: {
      list: adviserRoute(screenName.TALENTLIST, adviserProps),
      detail: adviserRoute(screenName.TALENTDETAIL, adviserProps),
    },
    atlas: { list: screenRoute(screenName.LEADS_MARKETING_CLUE_ATLAS, inputProps) },
  },
  liveshow: {
    list: screenRoute(screenName.LIVE_SHOW_LIST),
    detail: adviserRoute(screenName.LIVE_SHOW_DETAIL, ({ context: { user, token }, data, ...others }) => ({
      user,
      token,
      ...data,
      ...others,
    })),
  },
  content: {
    list: adviserRoute(screenName.DISCOVERY_CONTENT_LIST, adviserProps),
    detail: screenRoute(screenName.DISCOVERY_CONTENT_DETAIL, ({ data, ...others }) => ({
      user: others.context?.user,
      token: others.context?.token,
      param: { value: asId(data.id) },
      ...others,
    })),
  },
  activity: {
    list: adviserRoute(screenName.DISCOVERY_ACTIVITY_LIST, adviserProps),
    detail: screenRoute(screenName.DISCOVERY_ACTIVITY_DETAIL, ({ data, ...others }) => ({
      activity: { no: asId(data.no) ?? "" },
      ...others,
    })),
  },

  bank: { detail: screenRoute(screenName.BANK, inputProps) },
  service: {
    tab: tabRoute(screenName.SERVICE_SERVICE),
    ...serviceRoutes,
    wealthNews: { list: adviserRoute(screenName.SERVICE_WEALTHNEWS_LIST, adviserProps) },
    wealth: {
      list: screenRoute(screenName.SERVICE_WEALTH_LIST, inputProps),
      detail: screenRoute(screenName.SERVICE_WEALTH_DETAIL, ({ data, context }) => ({ id: String(data.id ?? ""), context })),
    },
  },
  smallgift: { detail: adviserRoute(screenName.H5SCREEN, smallGiftShop) },

  profile: {
    tab: adviserRoute(screenName.USER_PROFILE, ({ context, title }) => ({ context, title })),
  },
  consult: { fee: { tab: screenRoute(screenName.CONSULT_FEE) } },
  performance: { tab: screenRoute(screenName.PERFORMANCE_HISTORY) },
  team: {
    tab: adviserRoute(screenName.TEAM_NEW, ({ context: { user }, ...others }) => ({ user, isFirstEntry: true, ...others })),
  },
  appoint: { list: screenRoute(screenName.STUDIO_APPOINT) },
  reservation: { tab: screenRoute(screenName.SIGN_RECORD, flatInputProps) },
  strategy: { list: screenRoute(screenName.STRATEGY_LIST, (input) => ({ api: api.getAssetsList, ...flatInputProps(input) })) },
  tracking: { list: screenRoute(screenName.TRACKING_LIST) },
  invitations: { tab: screenRoute(screenName.INVITATIONS) },
  disclosure: { list: screenRoute(screenName.STUDIO_DISCLOSURE_LIST) },
  cs: { tab: screenRoute(screenName.STUDIO_SUPPORT) },
  calendar: { tab: screenRoute(screenName.CALENDAR_LIST, flatInputProps) },
  conversation: { list: screenRoute(screenName.IM_CONVERSATION_LIST) },
  message: { list: screenRoute(screenName.MESSAGELIST, inputProps) },
  applications: {
    tab: adviserRoute(screenName.APPLICATIONS, ({ context, title }) => ({ context, title })),
  },
  ferno: {
    home: webPage(({ context: { user, token } }) => {
      // URLSearchParams escapes the values, so a token such as "t&t" becomes "t%26t" and doesn't
      // split into two parameters.
      const fields = new URLSearchParams({ entId: String(user.entId), token, outId: user.outId, enterSource: "1" });
      // The query stands behind the "#", so the page's own script has to read it. A browser
      // doesn't send this part to the server.
      return `${env.kro.fernoH5}/#/pages/loading/index?${fields}`;
    }),
  },
};

/** Returns the address of the page with all of the enterprise's short videos. */
export const shortVideosPage = (token: string) =>
  `${env.kro.baseService}/advisor/advShotVideoList?code=1&token=${encodeURIComponent(token)}&isRn=1`;

/** Loads the shop's address from the platform, because the address signs the adviser in. */
async function smallGiftShop({ context, ...others }: AdviserInput) {
  // A successful answer without an address counts as a failure, too. The refusal's message reaches
  // the adviser through `showToast` in `act`, with a general text if the platform gives none. On
  // success, `interceptUrl` is set last, so the opener's parameters can't change it.
  const { success, data, msg } = await api.empsso({ userId: context.user.id, entId: context.user.entId });
  if (!success || !data) return new LinkRefusal(msg || "页面暂时无法打开，请稍后再试");
  return { source: { uri: data }, ...others, interceptUrl: true };
}

/*
 * Answers the calls with which the app sets itself up: switches, parameters, the older home page,
 * banners, marked documents and help. Many answers are constants; the others are built from the
 * state, with addresses completed from the request's origins and pictures. Products, activities
 * and courses use the record builders of their own modules, so the home page shows them in the
 * same form as the lists do.
 */
import { homeTabType } from "@/common/enumType/navigation";
import type { configuration as calls } from "@/net/calls/configuration";
import { refuse } from "../platform/Refusal";
import { pictureOf } from "../seed/pictureOf";
import { listedActivities } from "../selectors/activities";
import { activityRecord } from "./activities/activities";
import { answersFor } from "./answersFor";
import { courseRow } from "./college/courseRow";
import { recommendedProducts } from "./products/products";

const ON = 1;
const OFF = 0;

/** Values by `paramCode`. Turning on "iOS_submission" would hide the features that an app store's reviewers must not see. */
const otherParams = {
  iOS_submission: OFF,
  bank: ON,
  IE_OPEN_SCREEN_AD: "",
};

/** The address may have parameters already. */
function markedAddress(url: string, mark: string): string {
  if (!URL.canParse(url)) return refuse("文件地址有误");
  const address = new URL(url);
  // Replaces a mark that is already there, so marking an address twice leaves one mark. The other
  // parameters stay.
  address.searchParams.set("mark", mark);
  return address.href;
}

export const configuration = answersFor<typeof calls>({
  getConfig: () => ({ showIns: true }),

  searchAdvistorAppConfig: () => ({
    waterMarkDensity: 3,
    waterMarkWritingLength: 14,
    exRegEntrance: true,
    exRegEntranceName: "注册成为咨询顾问",
    inviteShare: true,
  }),

  passportOtherParams({ paramCode = "iOS_submission" }, request) {
    const addresses = {
      appDownLoadUrl: request.origins.appOrigin,
      bankpic: request.picture(pictureOf("deposits", "银行存款")),
      banksmallpic: request.picture(pictureOf("product", "银行存款")),
    };
    // A code that is in neither object gives undefined, not a refusal. A call without a code gets
    // the value of iOS_submission, which is 0.
    return { ...otherParams, ...addresses }[paramCode];
  },

  isOpenIns: () => true,

  index: (_sent, request) => {
    const { state } = request;
    // Products and courses are the first few in their given order, without sorting, so that order
    // decides what the page shows. isHistory is worked out for each call: an activity turns to 1
    // once its end has passed.
    return {
      tabList: [homeTabType.WX_CIRCLE_HELPER, homeTabType.POSTER, homeTabType.OWNER_CONTENT],
      showIns: true,
      showHeadLine: true,
      productList: recommendedProducts(request).slice(0, 3),
      activityList: listedActivities(state).map((activity) => ({
        ...activityRecord(activity, request),
        isHistory: activity.end < Date.now() ? 1 : 0,
      })),
      courseList: state.courses.slice(0, 4).map((course) => courseRow(course, request)),
    };
  },

  // `position` is used to choose the banners and then left out of the answer. Addresses that start
  // with "/share" get the pages origin in front; others, and missing ones, are sent as they are.
  getBanner: ({ position }, request) => ({
    params: request.state.banners
      .filter((banner) => banner.position === Number(position))
      .map(({ position: _position, slogan, url, ...banner }) => ({
        ...banner,
        url: url?.startsWith("/share") ? request.origins.pagesOrigin + url : url,
        picUrl: request.picture(pictureOf("banner", slogan)),
      })),
  }),

  pdfWaterMark: ({ urls = [] }, { adviser }) => {
    const mark = `${adviser.name} ${adviser.mobile.slice(-4)}`;
    // Each marked address is stored under the address as it was sent, so the caller can look it up
    // by that. Equal addresses share one entry, and a single invalid one refuses the whole call.
    return Object.fromEntries(urls.map((url) => [url, markedAddress(url, mark)]));
  },

  getMicroMarketing: () => ({ MICRO_MARKETING: "true", HEADLINE: "true", POSTER: "true", CONTENT: "true", OWNER_CONTENT: "true" }),

  getListSupport: (_sent, { state }) => state.supportDesks.map(({ name, phone }) => ({ deptName: name, mobile: phone })),

  // Question ids join the type and the position: the first type has 100, 101 and so on, and the
  // second starts at 200. They stay unique as long as a type has no more than 100 questions.
  getListQuestion: (_sent, { state }) =>
    state.questionTypes.map(({ name, questions }, type) => ({
      typeName: name,
      commonQuestionList: questions.map(({ text, answer }, index) => ({ id: 100 * (type + 1) + index, question: text, answer })),
    })),
});

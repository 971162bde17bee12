import type { activities as calls } from "@/net/calls/activities";
import type { Activity as ActivityRecord } from "@/net/records/Activity";
import { dateTimeText } from "../../dates";
import { refuse } from "../../platform/Refusal";
import type { RequestContext } from "../../platform/RequestContext";
import type { State } from "../../seed";
import type { Activity } from "../../seed/activities";
import { freePlaces, listedActivities } from "../../selectors/activities";
import { findEach, shownProducts } from "../../selectors/recommendations";
import { answersFor } from "../answersFor";

export const activities = answersFor<typeof calls>({
  /** Returns the activities that haven't begun. */
  getRecommendActivity: (_sent, request) =>
    listedActivities(request.state)
      .filter(({ start }) => start > Date.now())
      .map((activity) => activityRecord(activity, request)),

  getActivityTypeList: (_sent, { state }) =>
    state.activityTypes.map(({ id, name, isShown }) => ({ id, typeName: name, showStatus: isShown ? 1 : 0 })),

  getActivityList({ typeId, name: text = "", shareCfg, acNos }, request) {
    const all = listedActivities(request.state);
    const candidates = acNos ? findEach(acNos, (acNo) => all.find(({ no }) => no === acNo)) : all;
    const isWanted = (activity: Activity) =>
      activity.name.includes(text) && (!typeId || activity.typeId === Number(typeId)) && (!Number(shareCfg) || activity.mayBeShared);
    return request.rowsPage(candidates.filter(isWanted).map((activity) => activityRecord(activity, request)));
  },

  /** Returns withdrawn activities, too. The app recognises them by their `releaseStatus`. */
  getActivityDetailNew: ({ no }, request) => activityDetail(activityBy(request.state, no), request),

  /** Views aren't counted, because no screen shows their number. */
  activityViewAdd: ({ acNo }, { state }) => void activityBy(state, acNo),
});

const weekdays = ["周日", "周一", "周二", "周三", "周四", "周五", "周六"];

export const activityBy = ({ activities: all }: State, requestedId: unknown): Activity =>
  all.find(({ no }) => no === requestedId) ?? refuse("活动不存在");

const [RELEASED, WITHDRAWN] = [1, 2];
/** The values in `shareChannel`. Each is a bit, because the app adds them up. */
const [FRIENDS, MOMENTS] = [1, 2];

/** The stages of an activity. Customers can be signed up while `signUpStatus` is 2. */
const open = { activityStatus: 1, activityStatusStr: "报名中", signUpStatus: 2, signUpStatusStr: "立即报名" };
const full = { activityStatus: 1, activityStatusStr: "名额已满", signUpStatus: 3, signUpStatusStr: "名额已满" };
const over = { activityStatus: 2, activityStatusStr: "已结束", signUpStatus: 3, signUpStatusStr: "报名已结束" };

function stageOf(activity: Activity, state: State) {
  if (activity.end < Date.now()) return over;
  return freePlaces(state, activity) > 0 ? open : full;
}

export function activityRecord(activity: Activity, request: RequestContext): ActivityRecord {
  const { no, name, summary, labels, province, city, address, picture, start, end, places = 0, mayBeShared, isWithdrawn } = activity;
  return {
    no,
    name,
    summary,
    pictureUrl: request.picture(picture),
    startTime: dateTimeText(start),
    endTime: dateTimeText(end),
    week: weekdays[new Date(start).getDay()],
    provinceName: province,
    cityName: city,
    addressStr: address,
    invitePeopleNum: places,
    activityLabelStr: [...labels],
    ...stageOf(activity, request.state),
    releaseStatus: isWithdrawn ? WITHDRAWN : RELEASED,
    shareCfg: mayBeShared ? 1 : 0,
    shareChannel: [FRIENDS, MOMENTS],
  };
}

function activityDetail(activity: Activity, request: RequestContext): ActivityRecord {
  const { content, documents, videos, products } = activity;
  const { pagesOrigin } = request.origins;
  const files = (listed: Activity["documents"]) => listed.map(({ name, path }) => ({ fileName: name, fileUrl: pagesOrigin + path }));
  return {
    ...activityRecord(activity, request),
    content: request.html(content),
    fileUrl: files(documents),
    videoUrl: files(videos),
    relatedProduct: shownProducts(request.state, products).map(({ id, family }) => ({ id, firstProperty: family })),
  };
}

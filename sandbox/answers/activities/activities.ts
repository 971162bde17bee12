import type { activities as calls } from "@/net/calls/activities";
import type { Activity as ActivityRecord } from "@/net/records/Activity";
import { dateTimeText } from "../../dates";
import { refuse } from "../../platform/Refusal";
import type { RequestContext } from "../../platform/RequestContext";
import type { State } from "../../seed";
import type { Activity } from "../../seed/activities";
import { listedActivities } from "../../selectors/activities";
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

  /** Returns withdrawn activities, too. The app checks their `releaseStatus`. */
  getActivityDetailNew: ({ no }, request) => activityDetail(activityBy(request.state, no), request),

  /** Views aren't counted, because no screen shows their number. */
  activityViewAdd: ({ acNo }, { state }) => void activityBy(state, acNo),
});

const weekdays = ["周日", "周一", "周二", "周三", "周四", "周五", "周六"];

export const activityBy = ({ activities: all }: State, requestedId: unknown): Activity =>
  all.find(({ no }) => no === requestedId) ?? refuse("活动不存在");

const [RELEASED, WITHDRAWN] = [1, 2];
const [OPEN, CLOSED] = [2, 3];
/** The values in `shareChannel`. The app reads their sum as bits. */
const [FRIENDS, MOMENTS] = [1, 2];

export function activityRecord(activity: Activity, request: RequestContext): ActivityRecord {
  const { no, name, summary, labels, province, city, address, picture, start, end, places = 0, mayBeShared, isWithdrawn } = activity;
  const isOver = end < Date.now();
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
    activityStatus: isOver ? 2 : 1,
    activityStatusStr: isOver ? "已结束" : "报名中",
    releaseStatus: isWithdrawn ? WITHDRAWN : RELEASED,
    signUpStatus: isOver ? CLOSED : OPEN,
    signUpStatusStr: isOver ? "报名已结束" : "立即报名",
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

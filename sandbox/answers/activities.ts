import { enumType } from "@/common/enumType";
import type { activities as calls } from "@/net/calls/activities";
import type { Activity as ActivityRecord } from "@/net/records/Activity";
import { inOrder } from "../figures/recommendations";
import type { AnswerRequest } from "../platform/AnswerRequest";
import { refuse } from "../platform/Refusal";
import type { Activity } from "../seed/activities";
import type { SignUp } from "../seed/signUps";
import { answersFor } from "./answersFor";
import { dateTimeText } from "./dateText";
import { ownCustomer } from "./ownCustomer";

export const activities = answersFor<typeof calls>({
  /** All that are still to come. */
  getRecommendActivity: (_sent, request) =>
    request.state.activities.filter(({ start }) => start > Date.now()).map((activity) => activityRecord(activity, request)),

  getActivityList({ name: text = "", acNos }, request) {
    const { activities: all } = request.state;
    const asked = acNos ? inOrder(acNos, (wanted) => all.find(({ no }) => no === wanted)) : all;
    return request.rows(asked.filter(({ name }) => name.includes(text)).map((activity) => activityRecord(activity, request)));
  },

  activityApply({ acNo, customerId }, { state, adviser }) {
    const customer = ownCustomer(state, adviser.id, customerId);
    const activity = state.activities.find(({ no }) => no === acNo) ?? refuse("活动不存在");
    if (activity.end < Date.now()) refuse("活动已结束");
    const isOfBoth = (signUp: SignUp) => signUp.customerId === customer.id && signUp.activityNo === activity.no;
    if (state.signUps.some(isOfBoth)) refuse("该客户已报名");
    state.signUps.push({
      id: Math.max(...state.signUps.map(({ id }) => id)) + 1,
      activityNo: activity.no,
      customerId: customer.id,
      adviserId: adviser.id,
      time: Date.now(),
      status: enumType.activitySignupStatus.PENDING,
    });
  },

  /** The latest first. */
  signupRecordMy({ customerId }, request) {
    const numbers = signUpsOf(customerId, request).map(({ activityNo }) => activityNo);
    const signedUpFor = numbers.flatMap((number) => request.state.activities.filter(({ no }) => no === number));
    return request.rows(
      signedUpFor.map((activity) => {
        const { no, name, ...others } = activityRecord(activity, request);
        return { ...others, acNo: no, acName: name };
      }),
    );
  },
  signupRecordMyCount: ({ customerId }, request) => signUpsOf(customerId, request).length,
});

function signUpsOf(customerId: unknown, { state, adviser }: AnswerRequest): SignUp[] {
  const { id } = ownCustomer(state, adviser.id, customerId);
  return state.signUps.filter((signUp) => signUp.customerId === id).toSorted((a, b) => b.time - a.time);
}

const weekdays = ["周日", "周一", "周二", "周三", "周四", "周五", "周六"];

export function activityRecord(activity: Activity, request: AnswerRequest): ActivityRecord {
  const { no, name, summary, labels, province, city, address, picture, start, end } = activity;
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
    activityLabelStr: [...labels],
    activityStatus: isOver ? 2 : 1,
    activityStatusStr: isOver ? "已结束" : "报名中",
  };
}

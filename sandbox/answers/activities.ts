import type { activities as calls } from "@/net/calls/activities";
import type { Activity as ActivityRecord } from "@/net/records/Activity";
import type { AnswerRequest } from "../platform/AnswerRequest";
import type { Activity } from "../seed/activities";
import { answersFor } from "./answersFor";
import { dateTimeText } from "./dateText";

export const activities = answersFor<typeof calls>({
  /** All that are still to come. */
  getRecommendActivity: (_sent, request) =>
    request.state.activities.filter(({ start }) => start > Date.now()).map((activity) => record(activity, request)),
});

const record = ({ no, name, summary, city, address, picture, start, end }: Activity, request: AnswerRequest): ActivityRecord => ({
  no,
  name,
  summary,
  pictureUrl: request.picture(picture),
  startTime: dateTimeText(start),
  endTime: dateTimeText(end),
  cityName: city,
  addressStr: address,
});

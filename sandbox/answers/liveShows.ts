import { enumType } from "@/common/enumType";
import type { liveShows as calls } from "@/net/calls/liveShows";
import type { LiveShow as LiveShowRecord } from "@/net/records/LiveShow";
import type { AnswerRequest } from "../platform/AnswerRequest";
import { refuse } from "../platform/Refusal";
import type { LiveShow } from "../seed/liveShows";
import { pictureOf } from "../seed/pictureOf";
import { answersFor } from "./answersFor";
import { dateTimeText } from "./dateText";

export const liveShows = answersFor<typeof calls>({
  /** The one that is on the air. */
  recommendLiveShow(_sent, request) {
    const show = request.state.liveShows.find(({ status }) => status === 2);
    return show && record(show, request);
  },

  liveShowList: ({ title }, request) => request.rows(liveShowsTitled(title, request)),

  liveContentGet: ({ id }, request) => showOf(id, request),
  liveContentShareGet: ({ id }, request) => showOf(id, request),
});

const showOf = (wanted: number | string | undefined, request: AnswerRequest) =>
  record(request.state.liveShows.find(({ id }) => id === Number(wanted)) ?? refuse("直播已下架"), request);

export const liveShowsTitled = (title = "", request: AnswerRequest) =>
  request.state.liveShows.filter((show) => show.title.includes(title)).map((show) => record(show, request));

function record({ id, title, brief, start, speaker, status }: LiveShow, request: AnswerRequest): LiveShowRecord {
  const cover = request.picture(pictureOf("live", title));
  return {
    id,
    title,
    url: cover,
    picture: cover,
    briefIntroduction: brief,
    startTime: dateTimeText(start),
    startTimeStr: dateTimeText(start).slice(0, -3),
    speaker,
    liveStatus: status,
    liveStatusStr: enumType.LiveShowStatus[status]?.name,
    shareStatus: 1,
    releaseStatus: 2,
  };
}

import type { education as calls } from "@/net/calls/education";
import type { EducationCourse } from "@/net/records/EducationCourse";
import type { AnswerRequest } from "../platform/AnswerRequest";
import { refuse } from "../platform/Refusal";
import { educationPartId, type EducationItem } from "../seed/education";
import { pictureOf } from "../seed/pictureOf";
import { answersFor } from "./answersFor";
import { dateTimeText } from "./dateText";

export const education = answersFor<typeof calls>({
  /** The evening programme first, then the newest. */
  investorEducationIndex({ limit }, request) {
    const isEvening = ({ title }: EducationItem) => title.startsWith("财经晚八点");
    const items = request.state.education.toSorted((a, b) => Number(isEvening(b)) - Number(isEvening(a)));
    return items.slice(0, Number(limit) || 3).map((item) => courseOf(item, request));
  },

  investorEducationList: ({ title }, request) => request.rows(educationTitled(title, request)),

  investorEducationDetail: ({ id }, request) => courseOf(published(id, request), request),
  investorEducationDetailFromCenter: ({ courseId }, request) => courseOf(published(courseId, request), request),

  getShortVideos: (_sent, request) =>
    request.state.shortVideos.map(({ id, title, cover }) => ({
      id,
      title,
      verticalPicUrl: request.picture(cover),
      sVideos: [{ fullUrl: `${request.origins.pages}/media/market-review.mp4` }],
    })),
});

const published = (wanted: unknown, { state }: AnswerRequest): EducationItem =>
  state.education.find(({ id }) => id === Number(wanted)) ?? refuse("内容已下架");

export const educationTitled = (title = "", request: AnswerRequest) =>
  request.state.education.filter((item) => item.title.includes(title)).map((item) => courseOf(item, request));

function courseOf(
  { id, type, title, summary, speaker, episodes, seconds, visits, time }: EducationItem,
  request: AnswerRequest,
): EducationCourse {
  const picture = request.picture(pictureOf("course", title));
  return {
    id,
    courseId: id,
    type,
    title,
    summary,
    picUrl: picture,
    verticalPicUrl: picture,
    shareDefaultPic: picture,
    speakerName: speaker,
    speakerAvatar: request.picture(pictureOf("avatar", speaker)),
    duration: seconds,
    visitCounts: visits,
    publishDate: dateTimeText(time),
    entCourseVos: episodes.map((episode, index) => ({ id: educationPartId(id, index), ...episode })),
  };
}

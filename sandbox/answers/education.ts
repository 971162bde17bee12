import type { education as calls } from "@/net/calls/education";
import type { EducationCourse } from "@/net/records/EducationCourse";
import { educationItems, favoursOf, visitsToItem } from "../figures/education";
import type { AnswerRequest } from "../platform/AnswerRequest";
import { refuse } from "../platform/Refusal";
import type { EducationItem } from "../seed/education";
import { pictureOf } from "../seed/pictureOf";
import { answersFor } from "./answersFor";
import { dateTimeText } from "./dateText";

export const education = answersFor<typeof calls>({
  /** The evening programme first, then the newest. */
  investorEducationIndex({ limit }, request) {
    const isEvening = ({ title }: EducationItem) => title.startsWith("财经晚八点");
    const items = request.state.education.toSorted((a, b) => Number(isEvening(b)) - Number(isEvening(a)));
    return items.slice(0, Number(limit) || 3).map((item) => courseRow(item, request));
  },

  investorEducationList: ({ title }, request) => request.rows(educationTitled(title, request)),

  investorEducationDetail: ({ id }, request) => courseRecord(itemWith("id", id, request), request),
  investorEducationDetailFromCenter: ({ courseId }, request) => courseRecord(itemWith("courseId", courseId, request), request),

  getShortVideos: (_sent, request) =>
    request.state.shortVideos.map(({ id, title, cover }) => ({
      id,
      title,
      verticalPicUrl: request.picture(cover),
      sVideos: [{ fullUrl: `${request.origins.pages}/media/market-review.mp4` }],
    })),
});

const itemWith = (key: "id" | "courseId", wanted: unknown, { state }: AnswerRequest): EducationItem =>
  educationItems(state).find((item) => item[key] === Number(wanted)) ?? refuse("内容已下架");

export const educationTitled = (title = "", request: AnswerRequest) =>
  request.state.education.filter((item) => item.title.includes(title)).map((item) => courseRow(item, request));

function courseRow(item: EducationItem, request: AnswerRequest): EducationCourse {
  const { id, courseId, type, title, summary, speaker, topicId, recording, time } = item;
  const picture = request.picture(pictureOf("course", title));
  return {
    id,
    courseId,
    type,
    title,
    summary,
    picUrl: picture,
    // The parts of a topic are shown with the topic's.
    verticalPicUrl: topicId ? undefined : picture,
    shareDefaultPic: picture,
    speakerName: speaker,
    speakerAvatar: request.picture(pictureOf("avatar", speaker)),
    duration: recording?.seconds,
    visitCounts: item.earlierVisits + visitsToItem(request.state, item).length,
    publishDate: dateTimeText(time),
    courseUpdateTime: dateTimeText(time),
    topicId,
  };
}

/** What the item's own page shows besides. */
function courseRecord(item: EducationItem, request: AnswerRequest): EducationCourse {
  const { type, introduction, items, topicId, recording, earlierFavours } = item;
  const { state, origins, adviser } = request;
  const favours = favoursOf(state, item);
  const topic = state.education.find(({ id }) => id === topicId);
  const files = recording && [{ fullUrl: origins.pages + recording.path }];
  return {
    ...courseRow(item, request),
    topicInfo: topic && { verticalPicUrl: courseRow(topic, request).verticalPicUrl },
    audios: type === "AUDIO" ? files : undefined,
    videos: type === "VIDEO" ? files : undefined,
    favored: favours.some(({ adviserId }) => adviserId === adviser.id),
    favorCounts: earlierFavours + favours.length,
    content: introduction,
    entCourseVos: type === "TOPIC" ? items.map((part) => courseRow(part, request)) : undefined,
  };
}

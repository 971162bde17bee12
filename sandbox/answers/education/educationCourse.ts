import type { EducationCourse } from "@/net/records/EducationCourse";
import { dateTimeText } from "../../dates";
import type { RequestContext } from "../../platform/RequestContext";
import type { EducationItem } from "../../seed/education";
import { pictureOf } from "../../seed/pictureOf";
import { favoursOf, visitsToItem } from "../../selectors/education";

/** Returns the fields that lists show, for an item or for a part of a topic. */
export function educationRow(item: EducationItem, request: RequestContext): EducationCourse {
  const { id, courseId, type, title, summary, speaker, topicId, recording, time } = item;
  const { state, session } = request;
  const picture = item.hasPicture ? request.picture(pictureOf("course", title)) : undefined;
  const favours = favoursOf(state, item);
  return {
    id,
    courseId,
    type,
    title,
    summary,
    picUrl: picture,
    // Left out for the parts of a topic, which show the topic's picture.
    verticalPicUrl: topicId ? undefined : picture,
    shareDefaultPic: picture,
    speakerName: speaker,
    speakerAvatar: speaker && request.picture(pictureOf("avatar", speaker)),
    duration: recording?.seconds,
    visitCounts: item.earlierVisits + visitsToItem(state, item).length,
    favored: favours.some(({ adviserId }) => adviserId === session?.adviserId),
    favorCounts: item.earlierFavours + favours.length,
    publishDate: dateTimeText(time),
    courseUpdateTime: dateTimeText(time),
    topicId,
  };
}

/** Returns an item with the details for its own page. */
export function educationCourse(item: EducationItem, request: RequestContext): EducationCourse {
  const { type, title, introduction, documents = {}, items, topicId, recording, hasPoster } = item;
  const { state, origins } = request;
  const media = recording && [{ fullUrl: origins.pagesOrigin + recording.path }];
  const topic = state.education.find(({ id }) => id === topicId);
  return {
    ...educationRow(item, request),
    poster: hasPoster ? request.picture(pictureOf("poster", title)) : undefined,
    topicInfo: topic && { verticalPicUrl: educationRow(topic, request).verticalPicUrl },
    audios: type === "AUDIO" ? media : undefined,
    videos: type === "VIDEO" ? media : undefined,
    content: introduction,
    files: Object.entries(documents).map(([filename, path]) => ({ filename, url: origins.pagesOrigin + path })),
    entCourseVos: type === "TOPIC" ? items.map((part) => educationRow(part, request)) : undefined,
  };
}

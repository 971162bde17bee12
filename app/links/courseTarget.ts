import { enumType } from "@/common/enumType";
import { screenName } from "@/common/screenName";
import type { ScreenToOpen } from "@/navigation/Navigator";
import { screenToOpen } from "@/navigation/screenToOpen";
import type { Course, TopicCourse } from "@/net/records/Course";
import type { WatchedCourse } from "@/net/records/CourseRecord";
import type { Id } from "@/net/records/Id";

const { GRAPHIC_CONTENT, VIDEO_CONTENT, AUDIO_CONTENT, TOPIC_CONTENT } = enumType.collegeType;

/** What an opener knows of a course of the college. Its page shows that at once, and loads the rest. */
export interface CourseRef extends Partial<Omit<Course, "id" | "type">> {
  id: Id;
  /** A `collegeType`, which some replies send as text. */
  type?: unknown;
  /** The lesson to begin with. */
  relationId?: Id;
  /** How far that lesson has been played, in milliseconds. */
  playSeconds?: number | null;
}

/** The screen that shows a course of the college; nothing for one of an unknown type. Without a type it counts as a video. */
export function courseTarget(course: CourseRef): ScreenToOpen | undefined {
  switch (Number(course.type ?? VIDEO_CONTENT)) {
    case GRAPHIC_CONTENT:
      return screenToOpen(screenName.COLLEGE_PLAIN_DETAIL, { course });
    case VIDEO_CONTENT:
    case AUDIO_CONTENT:
      return screenToOpen(screenName.COLLEGE_VIDEO_DETAIL, { course });
    case TOPIC_CONTENT:
      return screenToOpen(screenName.COLLEGE_TOPIC_DETAIL, { course });
    default:
      return undefined;
  }
}

/** The id of the course that a topic's entry stands for. */
export const topicCourseId = ({ id, relationCourseId }: TopicCourse) => relationCourseId || id;

/** The screen that shows one of the courses that a topic consists of. */
export const topicCourseTarget = (member: TopicCourse) => courseTarget({ ...member, id: topicCourseId(member) });

/** The screen that goes on with a course of the watch history, where the adviser stopped. */
export function watchedCourseTarget(watched: WatchedCourse): ScreenToOpen | undefined {
  // The record is known by an id of its own, under which it can be deleted.
  const course = { ...watched, id: watched.courseId };
  switch (Number(watched.fileType)) {
    case 1:
      return screenToOpen(screenName.COLLEGE_PLAIN_DETAIL, { course });
    case 2:
    case 3:
    case 4:
    case 5:
      return screenToOpen(screenName.COLLEGE_VIDEO_DETAIL, { course });
    default:
      return undefined;
  }
}

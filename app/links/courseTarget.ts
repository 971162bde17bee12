import { enumType } from "@/common/enumType";
import { screenName } from "@/common/screenName";
import type { ScreenToOpen } from "@/navigation/Navigator";
import { screenToOpen } from "@/navigation/screenToOpen";
import type { Course, TopicCourse } from "@/net/records/Course";
import type { WatchedCourse } from "@/net/records/CourseRecord";
import type { Id } from "@/net/records/Id";

const { GRAPHIC_CONTENT, VIDEO_CONTENT, AUDIO_CONTENT, TOPIC_CONTENT } = enumType.collegeType;

/** A course of the college. Its page shows these fields at once, and loads the others. */
export interface CourseRef extends Partial<Omit<Course, "id" | "type">> {
  id: Id;
  /** A value of `collegeType`. Some replies send it as text. */
  type?: unknown;
  /** The lesson to start with. */
  relationId?: Id;
  /** The position in the lesson to start at, in milliseconds despite the name. */
  playSeconds?: number | null;
}

/** Returns the screen for a course of the college, or undefined if its type is unknown. Without a type, it is treated as a video. */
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

/** Returns the id of the course that a topic's entry contains. */
export const topicCourseId = ({ id, relationCourseId }: TopicCourse) => relationCourseId || id;

/** Returns the screen for one of the courses of a topic. */
export const topicCourseTarget = (member: TopicCourse) => courseTarget({ ...member, id: topicCourseId(member) });

/** Returns the screen that continues a course of the watch history where the adviser has stopped. */
export function watchedCourseTarget(watched: WatchedCourse): ScreenToOpen | undefined {
  // The record's own `id` is only used to delete it.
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

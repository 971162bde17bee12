import { enumType } from "@/common/enumType";
import { screenName } from "@/common/screenName";
import type { SignInContext } from "@/common/User";
import type { ScreenToOpen } from "@/navigation/Navigator";
import { screenToOpen } from "@/navigation/screenToOpen";
import type { Id } from "@/net/records/Id";

const { GRAPHIC_CONTENT, VIDEO_CONTENT, AUDIO_CONTENT, TOPIC_CONTENT } = enumType.collegeType;

/** What an opener knows of a course of the college. Its page loads the rest. */
export interface CourseRef {
  id: Id;
  /** A `collegeType`, which some replies send as text. */
  type?: unknown;
  /** The lesson to begin with. */
  relationId?: Id;
  /** How far that lesson has been played, in milliseconds. */
  playSeconds?: number;
}

/** The screen that shows a course of the college; nothing for one of an unknown type. Without a type it counts as a video. */
export function courseTarget(course: CourseRef, context: SignInContext): ScreenToOpen | undefined {
  switch (Number(course.type ?? VIDEO_CONTENT)) {
    case GRAPHIC_CONTENT:
      return screenToOpen(screenName.COLLEGE_PLAIN_DETAIL, { course, context });
    case VIDEO_CONTENT:
    case AUDIO_CONTENT:
      return screenToOpen(screenName.COLLEGE_VIDEO_DETAIL, { course, context });
    case TOPIC_CONTENT:
      return screenToOpen(screenName.COLLEGE_TOPIC_DETAIL, { course, context });
    default:
      return undefined;
  }
}

import { screenName } from "@/common/screenName";
import { untrusted } from "@/common/untrusted";
import type { SignInContext } from "@/common/User";
import type { ScreenToOpen } from "@/navigation/Navigator";
import { screenToOpen } from "@/navigation/screenToOpen";
import type { Id } from "@/net/records/Id";

/** What an opener knows of a course for customers. Its page loads the rest. */
export interface EducationRef {
  /** From outside it may be anything. */
  id?: unknown;
  /** "TOPIC", "AUDIO" or "VIDEO". */
  type?: unknown;
  /** The topic that it is a part of. */
  topicId?: Id;
}

/**
 * The screen that shows a course for customers, or a topic of several; nothing without its id. `center` is who opens
 * what the marketing centre offers: its ids are others, which the page looks up for the adviser's enterprise.
 */
export function educationTarget(course: EducationRef, center?: SignInContext): ScreenToOpen | undefined {
  if (untrusted.id(course.id) === undefined) return undefined;
  const screen = course.type === "TOPIC" ? screenName.EDUCATION_TOPIC_DETAIL : screenName.EDUCATION_MEDIA_DETAIL;
  return screenToOpen(screen, { course, ...(center && { center: true, context: center }) });
}

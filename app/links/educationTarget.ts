import { safeParse } from "@/common/safeParse";
import { screenName } from "@/common/screenName";
import type { ScreenToOpen } from "@/navigation/Navigator";
import { screenToOpen } from "@/navigation/screenToOpen";
import type { EducationCourse } from "@/net/records/EducationCourse";

/** What an opener knows of a course for customers. Its page shows that at once, and loads the rest. */
export interface EducationRef extends Partial<Omit<EducationCourse, "id" | "type">> {
  /** From outside these may be anything. */
  id?: unknown;
  type?: unknown;
}

const types = ["TOPIC", "AUDIO", "VIDEO"] as const;

/**
 * The screen that shows a course for customers, or a topic of several; nothing without its id. `center`: the marketing
 * centre offers it, whose ids are others. The page looks them up for the adviser's enterprise.
 */
export function educationTarget(ref: EducationRef, center = false): ScreenToOpen | undefined {
  const id = safeParse.id(ref.id);
  if (id === undefined) return undefined;
  const type = types.find((known) => known === ref.type);
  const screen = type === "TOPIC" ? screenName.EDUCATION_TOPIC_DETAIL : screenName.EDUCATION_MEDIA_DETAIL;
  return screenToOpen(screen, { course: { ...ref, id, type }, ...(center && { center }) });
}

import { asId } from "@/common/outsideValues";
import { screenName } from "@/common/screenName";
import type { ScreenToOpen } from "@/navigation/Navigator";
import { screenToOpen } from "@/navigation/screenToOpen";
import type { EducationCourse } from "@/net/records/EducationCourse";

/** A course for customers. Its page shows these fields at once, and loads the others. */
export interface EducationRef extends Partial<Omit<EducationCourse, "id" | "type">> {
  /** External data that may have any type. */
  id?: unknown;
  type?: unknown;
}

const types = ["TOPIC", "AUDIO", "VIDEO"] as const;

/**
 * Returns the screen for a course, or for a topic, which consists of several courses. Returns undefined if the id is
 * missing. `center` means that the id comes from the marketing centre. The screen then looks up the id that the adviser's
 * enterprise uses.
 */
export function educationTarget(ref: EducationRef, center = false): ScreenToOpen | undefined {
  const id = asId(ref.id);
  if (id === undefined) return undefined;
  const type = types.find((known) => known === ref.type);
  const screen = type === "TOPIC" ? screenName.EDUCATION_TOPIC_DETAIL : screenName.EDUCATION_MEDIA_DETAIL;
  return screenToOpen(screen, { course: { ...ref, id, type }, ...(center && { center }) });
}

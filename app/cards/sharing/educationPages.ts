import { askForMiniProgram } from "@/components/Share/miniProgramPage";
import type { EducationCourse } from "@/net/records/EducationCourse";

/** Whether the enterprise has a mini-program in which customers watch its education items. */
export const hasEducationPages = async (): Promise<boolean> => (await askForMiniProgram()).data === true;

/** The mini-program's page for an item; without one, for all there are. */
export function educationPage(course?: Pick<EducationCourse, "type">): string {
  if (!course) return "pages/learn/learn";
  return `pages/learn/detail/${course.type === "TOPIC" ? "subject" : "media"}`;
}

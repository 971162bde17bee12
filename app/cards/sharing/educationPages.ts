import { checkMiniProgram } from "@/components/Share/miniProgramPage";
import type { EducationCourse } from "@/net/records/EducationCourse";

/** Returns whether the enterprise has a mini-program in which customers can watch its courses. */
export const hasEducationPages = async (): Promise<boolean> => (await checkMiniProgram()).data === true;

/** Returns the mini-program's page for a course, or for the list of all courses. */
export function educationPage(course?: Pick<EducationCourse, "type">): string {
  if (!course) return "pages/learn/learn";
  return `pages/learn/detail/${course.type === "TOPIC" ? "subject" : "media"}`;
}

import { api } from "@/common";
import type { EducationCourse } from "@/net/records/EducationCourse";

/** Whether the enterprise has a mini-program in which customers watch its education items. */
export const hasEducationPages = async (): Promise<boolean> => Boolean((await api.weChatIsHaveSp({ sourceCode: "kro_investor" })).data);

/** The mini-program's page for an item; without one, for all there are. */
export function educationPage(course?: Pick<EducationCourse, "type">): string {
  if (!course) return "pages/learn/learn";
  return `pages/learn/detail/${course.type === "TOPIC" ? "subject" : "media"}`;
}

import { educationLink } from "@/cards/educationSharing/educationLink";
import { enumType } from "@/common";
import type { User } from "@/common/User";
import { linkCode } from "@/components/Share/linkCode";
import type { ApiResult } from "@/net/call";
import type { StartedShare } from "@/screen/services/StartedShare";
import type { EducationPosterParams } from "./EducationPoster";

/** The platform's answer where it has no code for a mini-program's page. */
const NO_MINI_PROGRAM_CODE = 140014;

/** The code that opens the item in the customers' mini-program, or else on the web. */
export async function educationCode(
  { data, course, center }: EducationPosterParams,
  { user, share }: { user: User; share: StartedShare },
): Promise<ApiResult<string>> {
  const code = await share.miniProgramCode(pageFor(course), {
    faOutId: user.outId,
    shareRegisterSource: enumType.shareRegisterSource.TEACHSERIES,
    shareRegisterSourceTitle: data.title,
    ...(course && { id: course.id, shareRegisterSourceId: course.id }),
  });
  if (code.code !== NO_MINI_PROGRAM_CODE) return code;
  return linkCode(await educationLink(course ?? {}, { user, share, isFromCenter: center }));
}

function pageFor(course: EducationPosterParams["course"]): string {
  if (!course) return "pages/learn/learn";
  return `pages/learn/detail/${course.type === "TOPIC" ? "subject" : "media"}`;
}

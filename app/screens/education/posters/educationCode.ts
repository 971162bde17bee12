import { educationLink } from "@/cards/sharing/educationLink";
import { educationPage } from "@/cards/sharing/educationPages";
import type { Sending } from "@/cards/sharing/Sending";
import { enumType } from "@/common";
import { linkCode } from "@/components/Share/linkCode";
import type { ApiResult } from "@/net/call";
import type { EducationPosterParams } from "./EducationPoster";

/** The platform's answer where it has no code for a mini-program's page. */
const NO_MINI_PROGRAM_CODE = 140014;

/** The code that opens the item in the customers' mini-program, or else on the web. */
export async function educationCode({ data, course, center }: EducationPosterParams, { user, share }: Sending): Promise<ApiResult<string>> {
  const code = await share.miniProgramCode(educationPage(course), {
    faOutId: user.outId,
    shareRegisterSource: enumType.shareRegisterSource.TEACHSERIES,
    shareRegisterSourceTitle: data.title,
    ...(course && { id: course.id, shareRegisterSourceId: course.id }),
  });
  if (code.code !== NO_MINI_PROGRAM_CODE) return code;
  return linkCode(await educationLink(course ?? {}, { user, share, isFromCenter: center }));
}

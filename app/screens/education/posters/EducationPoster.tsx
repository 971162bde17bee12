import { educationLink } from "@/cards/sharing/educationLink";
import { educationPage } from "@/cards/sharing/educationPages";
import { enumType } from "@/common";
import type { User } from "@/common/User";
import { linkCode } from "@/components/Share/linkCode";
import { lacksMiniProgram } from "@/components/Share/miniProgramPage";
import { isReplyLost } from "@/net/normalizeReply";
import type { EducationCourse } from "@/net/records/EducationCourse";
import type { PosterParts } from "@/screen/PosterScreen/PosterScreen";
import type { ShareDetails, StartedShare } from "@/screen/services/StartedShare";
import { PosterScreen } from "@/uiKit";
import { ReadyPoster } from "./ReadyPoster";

export interface EducationPosterParams {
  /** `poster` is the address of the picture. */
  data: { poster: string; title?: string };
  /** The course that the QR code opens. If it is missing, the code opens the list of all courses. */
  course?: Pick<EducationCourse, "id" | "type" | "title">;
  /** True if the course comes from the marketing centre. */
  center?: boolean;
}

/** The server's error if it can't create a code for the mini-program. */
const NO_MINI_PROGRAM_CODE = 140014;

/** The poster of a course, or of the list of all courses. */
export class EducationPoster extends PosterScreen<EducationPosterParams> {
  protected override readonly picture = this.props.data.poster;
  protected override readonly shareDetails: ShareDetails = {
    "respondent.realm": this.props.course ? "TEACH" : "TEACHSERIES",
    "respondent.entityId": this.props.course?.id,
    title: this.props.data.title,
  };

  /** The code opens the mini-program, or the web page if the enterprise has no mini-program. */
  protected override async makeCode(share: StartedShare, user: User) {
    const { data, course, center } = this.props;
    const code = await share.miniProgramCode(educationPage(course), {
      faOutId: user.outId,
      shareRegisterSource: enumType.shareRegisterSource.TEACHSERIES,
      shareRegisterSourceTitle: data.title,
      ...(course && { id: course.id, shareRegisterSourceId: course.id }),
    });
    const isRefused = !code.success && !isReplyLost(code);
    const isOnWeb = code.code === NO_MINI_PROGRAM_CODE || (isRefused && (await lacksMiniProgram()));
    if (!isOnWeb) return code;
    return linkCode(await educationLink(course ?? {}, { user, share, isFromCenter: center }));
  }

  protected override renderPoster(parts: PosterParts) {
    return <ReadyPoster picture={this.picture} caption="长按查看详情" {...parts} />;
  }
}

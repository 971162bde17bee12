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
  /** `poster` is the address of its picture. */
  data: { poster: string; title?: string };
  /** What the code leads to; without it, to all items. */
  course?: Pick<EducationCourse, "id" | "type" | "title">;
  /** The course is one of the marketing centre's. */
  center?: boolean;
}

/** The platform's answer where it has no code for a mini-program's page. */
const NO_MINI_PROGRAM_CODE = 140014;

/** Invites customers to an investor-education item, or to all of them. */
export class EducationPoster extends PosterScreen<EducationPosterParams> {
  protected override readonly picture = this.props.data.poster;
  protected override readonly shared: ShareDetails = {
    "respondent.realm": this.props.course ? "TEACH" : "TEACHSERIES",
    "respondent.entityId": this.props.course?.id,
    title: this.props.data.title,
  };

  /** It opens the item in the customers' mini-program, or else on the web. */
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

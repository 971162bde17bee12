import type { User } from "@/common/User";
import type { EducationCourse } from "@/net/records/EducationCourse";
import type { StartedShare } from "@/screen/services/StartedShare";
import { educationCode } from "./educationCode";
import { type PosterParts, PosterScreen } from "./PosterScreen";
import { ReadyPoster } from "./ReadyPoster";

export interface EducationPosterParams {
  /** `poster` is the address of its picture. */
  data: { poster: string; title?: string };
  /** What the code leads to; without it, to all items. */
  course?: Pick<EducationCourse, "id" | "type" | "title">;
  /** The course is one of the marketing centre's. */
  center?: boolean;
}

/** Invites customers to an investor-education item, or to all of them. */
export class EducationPoster extends PosterScreen<EducationPosterParams> {
  protected override readonly picture = this.props.data.poster;
  protected override readonly shared = {
    "respondent.realm": this.props.course ? "TEACH" : "TEACHSERIES",
    "respondent.entityId": this.props.course?.id,
    title: this.props.data.title,
  };

  protected override makeCode(share: StartedShare, user: User) {
    return educationCode(this.props, { share, user });
  }

  protected override renderPoster(parts: PosterParts) {
    return <ReadyPoster picture={this.picture} caption="长按查看详情" {...parts} />;
  }
}
